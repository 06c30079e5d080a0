import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { setReportsModalVisible } from '@/features/services/uiState/state/appUtils';

/** Whether the export sheet is open. */
export function useReportModalHook() {
  const dispatch = useDispatch();
  return {
    modalVisible: Boolean(useStateAtPath('appUtils.reportsModalVisible')),
    setModalVisible: (isVisible: boolean) => void dispatch(setReportsModalVisible(isVisible)),
  };
}
