/*
 * Holds everything the specification editor has on screen, from plain fields to hardware, PID
 * filters, tags and the outcome of saving. Cases are grouped by topic and joined in one reducer at
 * the end. Nested edits name a path and a change, such as appending or merging, and leave the
 * copying to `updateIn`. Cases that touch two fields spread two such results together, which works
 * only if each result holds just the field at the start of its path.
 */
import { caseReducer, casesOf } from '@/core/store/caseReducer';
import { DONE, failedWith, getAllConnectorsSuccess, LOADING } from '../state/catalogues';
import type { EditedSpecification, Fields } from '../types';
import * as actions from './formActions';
import { loadSpecIntoForm } from './loadSpecIntoForm';
import {
  appending,
  listOf,
  mapOf,
  merging,
  mergingAt,
  updateIn,
  withoutIndex,
  withoutItem,
  withoutKey,
} from './updateIn';

/**
 * Names the editor needs beyond those of a specification: progress, messages, save results and
 * half-typed input.
 */
type StepField =
  | 'activeStep'
  | 'specsFinalObject'
  | 'registerSpecs'
  | 'updateSpecs'
  | 'snackbar'
  | 'errorText'
  | 'unset'
  | 'removeAdditionaInfoFlag'
  | 'add_info_raw';

/**
 * Several of these are the editor's own names for stored values; `model_year`, for one, is loaded
 * from `year`.
 */
type ModelField =
  | 'model_year'
  | 'model_year_range'
  | 'fuel_type'
  | 'fuel_mileage_city'
  | 'fuel_mileage_highway'
  | 'no_of_cylinders'
  | 'enable_fuel'
  | 'enable_adblue'
  | 'connector_type'
  | 'addTags'
  | 'newTags'
  | 'removeTags';

/**
 * `hw_config` maps configuration ids to their settings, while the two `unset` and `removed` lists
 * remember what was taken out.
 */
type HardwareField =
  | 'hw_config'
  | 'hw_config_name'
  | 'removed_hw_config'
  | 'unset_hw_config'
  | 'validCotaString'
  | 'stm'
  | 'l1'
  | 'l2';

type PidField = 'pid_list' | 'pid_value' | 'pid_filter' | 'pid_filter_raw';

/**
 * The field-changing action accepts just these names, so a new editor field must be added to one
 * of the unions first.
 */
export type SpecsField = keyof EditedSpecification | StepField | ModelField | HardwareField | PidField;

/** The editor of a specification. An action can give any field any value, so only the names are fixed. */
export type SpecsForm = Partial<Record<SpecsField, unknown>>;

const RESET_FORM: SpecsForm = {
  hw_config: {},
  activeStep: 0,
  pid_filter_raw: {},
  additional_info: {},
  errorText: {},
  removed_hw_config: [],
  snackbar: {},
  validCotaString: true,
};

/**
 * Adds the fields that `RESET_FORM` does not mention: the year range and both tag lists.
 */
export const INITIAL_FORM: SpecsForm = { ...RESET_FORM, model_year_range: {}, tags: [], addTags: [] };

/**
 * Put in place of a typed pair once it has been added, which empties the inputs.
 */
const NOTHING_TYPED = { key: '', value: '' };

/** The pair that is being typed, as a field; none while it has no key. */
function typedField(pair: unknown): Fields {
  const { key, value } = mapOf(pair);
  // { key: 'colour', value: 'red' } becomes { colour: 'red' }. Without a key the result is empty,
  // so merging it adds nothing.
  return key === undefined ? {} : { [String(key)]: value };
}

/**
 * Path to a list inside one configuration, where `section` is that configuration's id.
 */
const mountings = (section: string) => ['hw_config', section, 'aux_mountings'];
const parts = (section: string) => ['hw_config', section, 'hw_req'];

const on = casesOf<SpecsForm>();

/**
 * Adding a configuration builds its name from generation and version: 'G2' and '1' give 'G2 1'.
 * Removing one leaves two traces besides deleting the entry: the bare id, and a path such as
 * `hw_configs.7`, which uses the stored field name and not the editor's `hw_config`. Adding a part
 * without a section returns undefined instead of a change.
 */
const hardwareCases = [
  on(actions.addHwConfig, (form, { value: id, data }) => ({
    ...updateIn(form, ['validCotaString'], merging({ [id]: true })),
    ...updateIn(
      form,
      ['hw_config', id],
      merging({
        hw_config_id: id,
        hw_config_name: `${data.generation} ${data.version}`,
        hw_model_id: data.device_model_id,
        hw_model_name: data.device_model,
        hardware_changes: data.hardware_changes,
      }),
    ),
    hw_config_name: '',
  })),
  on(actions.removeHwConfig, (form, { id }) => ({
    ...updateIn(form, ['hw_config'], withoutKey(id)),
    ...updateIn(form, ['removed_hw_config'], appending(id)),
    ...updateIn(form, ['unset_hw_config'], appending(`hw_configs.${id}`)),
  })),
  on(actions.addHWConfigValue, (form, { key, value, section, subSection }) => {
    // The depth depends on which arguments are present. Key k goes to `hw_config.k` without a
    // section, to `hw_config.s.k` with section s, and to `hw_config.s.firmwares.k` when there is a
    // subsection too. The subsection only acts as a switch; its text is not part of the path.
    if (!section) return updateIn(form, ['hw_config', key], () => value);
    if (!subSection) return updateIn(form, ['hw_config', section, key], () => value);
    // Null is stored as an empty object at this depth only; other values go in as they are.
    return updateIn(form, ['hw_config', section, 'firmwares', key], () => (value === null ? {} : value));
  }),
  on(actions.addAuxMountings, (form, { section }) =>
    updateIn(form, mountings(section), appending({ location: '', settings: '' })),
  ),
  on(actions.removeAuxMounting, (form, { section, index }) =>
    updateIn(form, mountings(section), withoutIndex(index)),
  ),
  on(actions.addAuxMountingsValue, (form, { key, value, section, subSection }) =>
    updateIn(form, mountings(section), mergingAt(subSection, { [key]: value })),
  ),
  on(actions.addHWReqValue, (form, { value, section }) =>
    section
      ? updateIn(
          form,
          parts(section),
          appending({ name: value.Description, part_no: value.Marsolv_part_code }),
        )
      : undefined,
  ),
  on(actions.addHwReqCount, (form, { key, value, section, index }) =>
    updateIn(form, parts(section), mergingAt(index, { [key]: value })),
  ),
  on(actions.removeHwReq, (form, { section, index }) => updateIn(form, parts(section), withoutIndex(index))),
];

/**
 * A PID moves from the `pid_value` input to the list named by `key` and gets an empty filter. If
 * that list did not exist yet, earlier filters are dropped; otherwise they are kept. With list
 * [a], filters { a } and input b, the result is [a, b] and { a, b }. Removing a PID takes its
 * filter along. Filter fields are typed into `pid_filter_raw` first and reach `pid_filter` only
 * when added.
 */
const pidCases = [
  on(actions.addPidList, (form, { key }) => ({
    ...updateIn(form, [key], appending(form.pid_value)),
    pid_filter: { ...(form[key] ? mapOf(form.pid_filter) : {}), [String(form.pid_value)]: {} },
    pid_value: '',
  })),
  on(actions.removePidFromList, (form, { value }) => ({
    ...updateIn(form, ['pid_list'], withoutItem(value)),
    ...updateIn(form, ['pid_filter'], withoutKey(value)),
  })),
  on(actions.changePidFieldValue, (form, { key, value, section }) =>
    updateIn(form, ['pid_filter_raw', section, key], () => value),
  ),
  on(actions.addPidField, (form, { section }) => ({
    ...updateIn(form, ['pid_filter', section], merging(typedField(mapOf(form.pid_filter_raw)[section]))),
    ...updateIn(form, ['pid_filter_raw', section], () => NOTHING_TYPED),
  })),
  on(actions.removePidField, (form, { key, section }) =>
    updateIn(form, ['pid_filter', section], withoutKey(key)),
  ),
  on(actions.addPidThreshold, (form, { data: { key, min, max } }) =>
    updateIn(form, ['pid_threshold'], appending({ key, min, max })),
  ),
  on(actions.removePidThreshold, (form, { index }) => updateIn(form, ['pid_threshold'], withoutIndex(index))),
  on(actions.updatePidThreshold, (form, { key, value, index }) =>
    updateIn(form, ['pid_threshold'], mergingAt(index, { [key]: value })),
  ),
];

/**
 * Additional information follows the same two steps of typing and adding. Removing an entry also
 * records its path, for example `additional_info.colour`, in `unset`. Removing an existing tag is
 * remembered in `removeTags`, whereas a tag from `newTags` is simply dropped.
 */
const informationCases = [
  on(actions.changeAddInfoFieldValue, (form, { key, value }) =>
    updateIn(form, ['add_info_raw', key], () => value),
  ),
  on(actions.addAdditionalInfo, (form) => ({
    ...updateIn(form, ['additional_info'], merging(typedField(form.add_info_raw))),
    add_info_raw: NOTHING_TYPED,
  })),
  on(actions.removeAdditionalInfo, (form, { key }) => ({
    ...updateIn(form, ['additional_info'], withoutKey(key)),
    ...updateIn(form, ['unset'], appending(`additional_info.${key}`)),
    removeAdditionaInfoFlag: true,
  })),
  on(actions.removeTags, (form, { value }) => ({
    ...updateIn(form, ['removeTags'], appending(value)),
    ...updateIn(form, ['tags'], withoutItem(value)),
  })),
  on(actions.addNewTags, (form, { value }) => updateIn(form, ['newTags'], appending(value))),
  on(actions.removeNewTags, (form, { value }) => updateIn(form, ['newTags'], withoutItem(value))),
];

/**
 * Each step replaces the whole entry, so starting a save clears the result or error of the one
 * before. Registering and updating are tracked separately.
 */
const savingCases = [
  on(actions.registerSpecs, () => ({ registerSpecs: LOADING })),
  on(actions.registerSpecsSuccess, (_, { specs }) => ({
    registerSpecs: { ...DONE, result: specs, text: 'Specs Register successfully' },
  })),
  on(actions.registerSpecsFailed, (_, { error }) => ({ registerSpecs: failedWith(error) })),
  on(actions.updateSpecs, () => ({ updateSpecs: LOADING })),
  on(actions.updateSpecsSuccess, (_, { specs }) => ({
    updateSpecs: { ...DONE, result: specs, text: 'Specs Updated successfully' },
  })),
  on(actions.updateSpecsFailed, (_, { error }) => ({ updateSpecs: failedWith(error) })),
];

/**
 * Once the connector catalogue arrives, the chosen ids are exchanged for the full options. With c2
 * chosen and c1 and c2 in the catalogue, the option c2 remains. The order is that of the
 * catalogue, unknown ids fall away, and no choice gives null. This needs `connector_type` to hold
 * ids at that moment.
 */
export const formReducer = caseReducer<SpecsForm>(INITIAL_FORM, [
  on(actions.changeSpecsFieldValue, (_, { key, value }) => ({ [key]: value })),
  on(actions.setSpecs, (_, { specs, hw_config }) => {
    // Hardware takes precedence: when it is given, the specification in the same action is not
    // loaded.
    if (hw_config) return { hw_config };
    return specs ? loadSpecIntoForm(specs) : undefined;
  }),
  [actions.resetSpecsForm.type, () => RESET_FORM],
  on(actions.setSnackBar, (_, { open, message, varient }) => ({ snackbar: { open, message, varient } })),
  on(actions.setModelYearRange, (form, { key, value }) =>
    updateIn(form, ['model_year_range', key], () => value),
  ),
  on(actions.setErrorText, (form) =>
    updateIn(form, ['errorText'], merging({ model_year_range_max: '', isError: false })),
  ),
  on(getAllConnectorsSuccess, ({ connector_type: chosen }, { connectorTypes }) => ({
    connector_type: chosen
      ? (connectorTypes?.data ?? []).filter(({ id }) => listOf(chosen).includes(id))
      : null,
  })),
  ...hardwareCases,
  ...pidCases,
  ...informationCases,
  ...savingCases,
]);
