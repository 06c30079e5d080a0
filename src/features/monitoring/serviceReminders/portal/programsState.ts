/*
 * Defines the actions and reducer cases for service programs, all working on the servicePrograms
 * part of the state. One group edits the addProgram form; the others follow a create, edit, list
 * or delete request through its start, success and failure. The workers dispatch the outcome
 * actions, and the cases turn them into flags for the pages. Create keeps its progress inside
 * addProgram, delete inside deleteProgram, and edit and list directly on servicePrograms.
 */
import type { ResponseEnvelope } from '@/core/http/envelope';
import { failureAction, flatAction } from '@/core/store/flatAction';
import { carryingField, withField, within } from '../state/cases';
import { initialState } from '../state/initialState';
import type {
  CreatedProgram,
  DeleteRequest,
  FormFields,
  ProgramList,
  ProgramListOptions,
  ServiceProgram,
} from '../types';

export const changeCurrentView = flatAction('servicereminders/CHANGE_CURRENT_VIEW', (view: string) => ({
  view,
}));
/**
 * The field names a section, a key and a value, and is written into the addProgram form.
 */
export const changeFieldValue = flatAction('servicereminders/CHANGE_FIELD_VALUE', carryingField);
/**
 * A shorthand for one field change: the option is written to the key selectionOption in the
 * section vehicles.
 */
export const changeSelectionOption = flatAction(
  'servicereminders/CHANGE_SELECTION_OPTION',
  (option: string) => ({ option }),
);
/**
 * Puts the initial addProgram back, which drops creating, created and error along with the typed
 * values. The create worker dispatches it after the success action, so created does not stay true
 * for long.
 */
export const resetServiceProgramForm = flatAction('servicereminders/RESET_PROGRAM_FORM');
/**
 * Replaces the whole form instead of merging into it, and opens it at basicDetails even if obj
 * holds another currentView.
 */
export const setProgramFormData = flatAction('servicereminders/SET_PROGRAM_FORM_DATA', (obj: FormFields) => ({
  obj,
}));

export const createServiceProgram = flatAction(
  'servicereminders/CREATE_SERVICE_PROGRAM',
  (body: ServiceProgram) => ({ body }),
);
/**
 * The case only flips flags and does not store the data. The new program reaches the list through
 * the fetch that the worker asks for afterwards.
 */
export const createServiceProgramSuccess = flatAction(
  'servicereminders/CREATE_SERVICE_PROGRAM_SUCCESS',
  (data: CreatedProgram) => ({ data }),
);
export const createServiceProgramFailure = failureAction('servicereminders/CREATE_SERVICE_PROGRAM_FAILURE');

export const editServiceProgram = flatAction(
  'servicereminders/EDIT_SERVICE_PROGRAM',
  (body: ServiceProgram, programId: string) => ({ body, programId }),
);
export const editServiceProgramSuccess = flatAction(
  'servicereminders/EDIT_SERVICE_PROGRAM_SUCCESS',
  (body: ResponseEnvelope) => ({ body }),
);
export const editServiceProgramFailure = failureAction('servicereminders/EDIT_SERVICE_PROGRAM_FAILURE');

/**
 * Also used as a refresh after a create or a delete. Only the flags change at the start, so the
 * held list stays until the answer arrives.
 */
export const getServicePrograms = flatAction(
  'servicereminders/GET_SERVICE_PROGRAMS',
  (options?: ProgramListOptions) => ({ options }),
);
/**
 * Null or undefined is stored as it comes, so readers of serviceProgramsList must allow for it.
 */
export const getServiceProgramsSuccess = flatAction(
  'servicereminders/GET_SERVICE_PROGRAMS_SUCCESS',
  (programs?: ProgramList | null) => ({ programs }),
);
export const getServiceProgramsFailure = failureAction('servicereminders/GET_SERVICE_PROGRAMS_FAILURE');

/**
 * Sets loading alone; deleted and error keep their earlier values until the outcome or a reset.
 */
export const deleteServiceProgram = flatAction(
  'servicereminders/DELETE_SERVICE_PROGRAM',
  (body: DeleteRequest) => ({ body }),
);
export const deleteServiceProgramSuccess = flatAction(
  'servicereminders/DELETE_SERVICE_PROGRAM_SUCCESS',
  (data: unknown) => ({ data }),
);
/**
 * Takes a message that is already text, which the worker extracts from the failure.
 */
export const deleteServiceProgramFailure = flatAction(
  'servicereminders/DELETE_SERVICE_PROGRAM_FAILURE',
  (error?: string) => ({ error }),
);
/**
 * Restores the initial deleteProgram, so that the outcome of one deletion is not taken for that of
 * the next.
 */
export const resetDeleteServiceProgram = flatAction('servicereminders/RESET_DELETE_SERVICE_PROGRAM');
/**
 * Flips the modal's flag instead of setting it, so two dispatches cancel out. The delete worker
 * dispatches it after a success, which closes the modal only if it is open at that point.
 */
export const openCloseDeleteMaintainanceDefinationModal = flatAction(
  'servicereminders/OPEN_CLOSE_DELETE_MAINTAINANCE_DEFINATION_MODAL',
);

const on = within('servicePrograms');
const { servicePrograms: initial } = initialState;

/**
 * A case returns just the fields of servicePrograms that it changes. Nested objects are replaced
 * whole, which is why addProgram is spread before its flags are set: without that, starting a
 * create would wipe the typed form. The success and failure cases of a delete list all three
 * fields of deleteProgram, so they need no spread.
 */
export const programCases = [
  on(changeCurrentView, ({ addProgram }, { view }) => ({ addProgram: { ...addProgram, currentView: view } })),
  on(changeFieldValue, ({ addProgram }, field) => ({ addProgram: withField(addProgram, field) })),
  on(changeSelectionOption, ({ addProgram }, { option }) => ({
    addProgram: withField(addProgram, { section: 'vehicles', key: 'selectionOption', value: option }),
  })),
  on(resetServiceProgramForm, () => ({ addProgram: initial.addProgram })),
  on(setProgramFormData, (_, { obj }) => ({ addProgram: { ...obj, currentView: 'basicDetails' } })),

  on(createServiceProgram, ({ addProgram }) => ({
    loading: true,
    addProgram: { ...addProgram, creating: true, created: false },
  })),
  on(createServiceProgramSuccess, ({ addProgram }) => ({
    loading: false,
    addProgram: { ...addProgram, creating: false, created: true },
  })),
  on(createServiceProgramFailure, ({ addProgram }, { error }) => ({
    loading: false,
    addProgram: { ...addProgram, creating: false, created: false, error },
  })),

  on(editServiceProgram, () => ({ loading: true, updating: true, updated: false })),
  on(editServiceProgramSuccess, () => ({ loading: false, updating: false, updated: true })),
  on(editServiceProgramFailure, () => ({ loading: false, updating: false, updated: false })),

  on(getServicePrograms, () => ({ fetching: true, fetched: false })),
  on(getServiceProgramsSuccess, (_, { programs }) => ({
    fetching: false,
    fetched: true,
    serviceProgramsList: programs,
  })),
  on(getServiceProgramsFailure, (_, { error }) => ({ fetching: false, fetched: false, error })),

  on(deleteServiceProgram, ({ deleteProgram }) => ({ deleteProgram: { ...deleteProgram, loading: true } })),
  on(deleteServiceProgramSuccess, () => ({ deleteProgram: { loading: false, deleted: true, error: null } })),
  on(deleteServiceProgramFailure, (_, { error }) => ({
    deleteProgram: { loading: false, deleted: false, error },
  })),
  on(resetDeleteServiceProgram, () => ({ deleteProgram: initial.deleteProgram })),
  on(openCloseDeleteMaintainanceDefinationModal, (held) => ({
    showDeleteMaintainaceDefinationModal: !held.showDeleteMaintainaceDefinationModal,
  })),
];
