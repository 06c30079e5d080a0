import type { Dispatch } from '@reduxjs/toolkit';
import { setCancelSubsModalVisible, setFilterModalVisible } from '@/features/services/uiState/state/appUtils';
import {
  resetCancelSubscriptions,
  setConfirmationDialog,
  setCurrentSubscriptionFilter,
  toggleEnabledOnAllItems,
} from './state/subscriptions';

/** The two dialogs share one selection and one chip, and neither can use the other's. */
function resetPicker(dispatch: Dispatch): void {
  dispatch(toggleEnabledOnAllItems({ status: 'disable' }));
  dispatch(setCurrentSubscriptionFilter('all'));
}

/** The dialog that enables and disables vehicles; it shows on the subscriptions screen. */
export function openManageDialog(dispatch: Dispatch): void {
  resetPicker(dispatch);
  dispatch(setConfirmationDialog(false));
  dispatch(setFilterModalVisible(true));
}

export function openCancelDialog(dispatch: Dispatch): void {
  resetPicker(dispatch);
  dispatch(setCancelSubsModalVisible(true));
  dispatch(resetCancelSubscriptions());
}

export function closeDialogs(dispatch: Dispatch): void {
  dispatch(setFilterModalVisible(false));
  dispatch(setCancelSubsModalVisible(false));
}
