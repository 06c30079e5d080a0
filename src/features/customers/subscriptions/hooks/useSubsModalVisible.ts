import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { setSubsModalVisible } from '@/features/services/uiState/state/appUtils';

/** The wish to see the subscription reminder, which opens only while the subscription strip shows. */
export function useSubsModalVisible() {
  const dispatch = useDispatch();
  return {
    modalVisible: Boolean(useStateAtPath('appUtils.subscriptions.subsModalVisible')),
    setModalVisible: (isVisible: boolean) => void dispatch(setSubsModalVisible(isVisible)),
  };
}
