/*
 * Defines the actions through which the specification editor changes its form and starts a save.
 * Each pairs a type with a function that names the arguments, and the form's reducer reads those
 * names directly from the action. The types are bare strings without a feature prefix, so a new
 * one must differ from every other type in the store.
 */
import { failureAction, flatAction } from '@/core/store/flatAction';
import type { EditedSpecification, Fields } from '../types';
import type { SpecsField } from './form';

interface HardwareConfig {
  generation?: string;
  version?: string;
  device_model_id?: string;
  device_model?: string;
  hardware_changes?: unknown;
}

/**
 * The reducer copies these two into a part as `name` and `part_no`.
 */
interface HardwarePart {
  Description?: string;
  Marsolv_part_code?: string;
}

const keyAndValue = (key: string, value: unknown) => ({ key, value });
/**
 * `index` is a position in the current list. Removing an entry shifts the later ones, so an index
 * must be taken from the latest state.
 */
const entryAt = (section: string, index: number) => ({ section, index });
const tag = (value: string) => ({ value });
const withSpecs = (specs?: unknown) => ({ specs });

export const changeSpecsFieldValue = flatAction(
  'CHANGE_SPECS_FIELD_VALUE',
  (key: SpecsField, value: unknown) => ({ key, value }),
);
/**
 * `key` is a field inside `model_year_range`: ('max', 2020) sets `model_year_range.max`.
 */
export const setModelYearRange = flatAction('SET_MODEL_YEAR_RANGE', keyAndValue);
/**
 * Carries no text. The reducer responds by blanking the message for the range's upper end and
 * setting `isError` to false.
 */
export const setErrorText = flatAction('SET_ERROR_TEXT');
export const resetSpecsForm = flatAction('RESET_SPECS_FORM');
/**
 * To replace only the hardware, pass it as the second argument; with neither argument the reducer
 * returns no change.
 */
export const setSpecs = flatAction('SET_SPECS', (specs?: EditedSpecification | null, hw_config?: Fields) => ({
  specs,
  hw_config,
}));
/**
 * The spelling `varient` is also the name of the field in the form's state, so the two must change
 * together. The workers for specification details dispatch this action as well.
 */
export const setSnackBar = flatAction('SET_SNACKBAR', (open: boolean, message: string, varient: string) => ({
  open,
  message,
  varient,
}));

// For hardware, `section` is the id of a configuration.
export const addHwConfig = flatAction('ADD_HW_CONFIG', (value: string, data: HardwareConfig) => ({
  value,
  data,
}));
export const removeHwConfig = flatAction('REMOVE_HW_CONFIG', (id: string) => ({ id }));
export const addHWConfigValue = flatAction(
  'ADD_HW_CONFIG_VALUE',
  (key: string, value: unknown, section?: string, subSection?: string) => ({
    key,
    value,
    section,
    subSection,
  }),
);
export const addAuxMountings = flatAction('ADD_AUX_MOUNTINGS', (section: string) => ({ section }));
export const removeAuxMounting = flatAction('REMOVE_AUX_MOUNTINGS', entryAt);
/**
 * Here `subSection` is the position of the mounting, unlike the text in `addHWConfigValue`.
 */
export const addAuxMountingsValue = flatAction(
  'ADD_AUX_MOUNTINGS_VALUE',
  (key: string, value: unknown, section: string, subSection: number) => ({ key, value, section, subSection }),
);
export const addHWReqValue = flatAction(
  'ADD_HW_REQ_VALUE',
  (key: string, value: HardwarePart, section?: string) => ({ key, value, section }),
);
/**
 * Changes one field of the part at `index`; `key` names the field, so it is not limited to a
 * count.
 */
export const addHwReqCount = flatAction(
  'ADD_HW_REQ_COUNT',
  (key: string, value: unknown, section: string, index: number) => ({ key, value, section, index }),
);
export const removeHwReq = flatAction('REMOVE_HW_REQ', entryAt);

// For filters, `section` is a PID.
export const addPidList = flatAction('ADD_PID_LIST', (key: SpecsField) => ({ key }));
export const removePidFromList = flatAction('REMOVE_PID_FROM_LIST', (key: string, value: string) => ({
  key,
  value,
}));
/**
 * Changes only the pair being typed, and the filter itself stays as it is until `addPidField`.
 */
export const changePidFieldValue = flatAction(
  'CHANGE_PID_FIELD_VALUE',
  (key: string, value: unknown, section: string) => ({ key, value, section }),
);
/**
 * The PID is enough, because the reducer takes the typed key and value from the form.
 */
export const addPidField = flatAction('ADD_PID_FIELD', (section: string) => ({ section }));
export const removePidField = flatAction('REMOVE_PID_FIELD', (key: string, section: string) => ({
  key,
  section,
}));
/**
 * Only `key`, `min` and `max` are stored; other properties of `data` are left out.
 */
export const addPidThreshold = flatAction(
  'ADD_PID_THRESHOLD',
  (data: { key?: string; min?: unknown; max?: unknown }) => ({ data }),
);
export const removePidThreshold = flatAction('REMOVE_PID_THRESHOLD', (index: number) => ({ index }));
/**
 * Overwrites one field of the threshold at `index`, for example ('max', 90, 0) for the first.
 */
export const updatePidThreshold = flatAction(
  'UPDATE_PID_THRESHOLD',
  (key: string, value: unknown, index: number) => ({ key, value, index }),
);

/**
 * `key` is meant to be 'key' or 'value', the two halves of the pair that `addAdditionalInfo` later
 * reads.
 */
export const changeAddInfoFieldValue = flatAction('CHANGE_ADD_INFO_FIELD_VALUE', keyAndValue);
export const addAdditionalInfo = flatAction('ADD_ADDITIONAL_INFO');
export const removeAdditionalInfo = flatAction('REMOVE_ADDITIONAL_INFO', (key: string) => ({ key }));

/**
 * For tags in `tags`; those still in `newTags` go through `removeNewTags`.
 */
export const removeTags = flatAction('REMOVE_TAGS', tag);
export const addNewTags = flatAction('ADD_NEW_TAGS', tag);
export const removeNewTags = flatAction('REMOVE_NEW_TAGS', tag);

// Both send the form's `specsFinalObject`, whatever they carry.
export const registerSpecs = flatAction('REGISTER_SPECS', withSpecs);
/**
 * `specs` is kept as the `result` of the save in the form.
 */
export const registerSpecsSuccess = flatAction('REGISTER_SPECS_SUCCESS', withSpecs);
export const registerSpecsFailed = failureAction('REGISTER_SPECS_FAILED');
export const updateSpecs = flatAction('UPDATE_SPECS', withSpecs);
export const updateSpecsSuccess = flatAction('UPDATE_SPECS_SUCCESS', withSpecs);
export const updateSpecsFailed = failureAction('UPDATE_SPECS_FAILED');
