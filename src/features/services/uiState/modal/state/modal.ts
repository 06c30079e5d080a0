/*
 * Keeps the open state, type and data of modals by id. Setting the data leaves the state alone and
 * the reverse, but setting the state without a type clears the earlier type.
 */
import { caseReducer, casesOf } from '@/core/store/caseReducer';
import { type ModalOpenState, setModalData, setModalState } from './modalActions';

/** By modal id. */
export type ModalState = Record<string, { state?: ModalOpenState; modalType?: string; data?: unknown }>;

const on = casesOf<ModalState>();

export const modalReducer = caseReducer<ModalState>({}, [
  on(setModalState, (modals, { id, value, modalType }) => ({
    [id]: { ...modals[id], state: value, modalType },
  })),
  on(setModalData, (modals, { id, value }) => ({ [id]: { ...modals[id], data: value } })),
]);
