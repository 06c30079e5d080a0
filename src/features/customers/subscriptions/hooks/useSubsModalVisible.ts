import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { setSubsModalVisible } from '@/features/services/uiState/state/appUtils';

/** Whether the sheet with the reminder is to be open. It belongs to the strip, and shows only while that does. */
export function useSubsModalVisible() {
  const dispatch = useDispatch();
  return {
    modalVisible: Boolean(useStateAtPath('appUtils.subscriptions.subsModalVisible')),
    setModalVisible: (isVisible: boolean) => void dispatch(setSubsModalVisible(isVisible)),
  };
}
