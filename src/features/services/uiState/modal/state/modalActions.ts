/*
 * Names the shared modals and makes the two actions that modalReducer handles, one for a modal's
 * open state and type, the other for its data.
 */
import { flatAction } from '@/core/store/flatAction';

/** Ids of the modals that more than one feature names; the operator's web portal shares them. */
export const MODAL_CONSTANTS = {
  ATTACH_SPEC: 'ATTACH_SPEC',
  DETACH_SPEC: 'DETCH_SPEC',
  EXPORT_VEHICLE_MODAL: 'deviceHealth/EXPORT_VEHICLE_MODAL',
  LOGS_MODAL: 'deviceHealth/logsModal',
  SPECIFICATION_DETAILS_MODAL_ID: 'specification-details-modal',
  EDIT_SPEC_CONFIG_MODAL_ID: 'edit-config-spec-modal',
  FIRMWARE_MODAL_ID: 'firmware-modal',
  DRIVER_DETAILS_DRAWER_ID: 'driver-details-drawer',
} as const;

/**
 * A reader must check which form it has, since { open: false } is itself truthy.
 */
export type ModalOpenState = boolean | { open: boolean };

export const setModalState = flatAction(
  'modal/SET_MODAL_STATE',
  (id: string, value: ModalOpenState, modalType?: string) => ({ id, value, modalType }),
);

export const setModalData = flatAction('modal/SET_MODAL_DATA', (id: string, value: unknown) => ({
  id,
  value,
}));
