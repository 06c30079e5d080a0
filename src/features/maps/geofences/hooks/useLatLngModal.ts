import { useDispatch } from 'react-redux';
import { setLatLngText, setLatlngModalVisible } from '../state/newGeofence';
import { useEditorValue } from './useEditorValue';

/** The dialog into which coordinates are typed. */
export function useLatLngModal() {
  const dispatch = useDispatch();
  const { latlngText, latlngModalVisible } = useEditorValue('latlngInput');
  return {
    latlngText,
    latlngModalVisible,
    openLatlngInputModal: () => void dispatch(setLatlngModalVisible(true)),
    hideLatlngInputModal: () => void dispatch(setLatlngModalVisible(false)),
    setLatLngText: (text: string) => void dispatch(setLatLngText(text)),
  };
}
