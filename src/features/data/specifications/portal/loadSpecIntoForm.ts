/*
 * Turns a stored specification into the shape the editor works with. The stored fields are spread
 * first and the converted ones follow, so the latter win and fields not named pass through
 * unchanged. Some values only change name, such as `cc` to `engine_displacement`, while choices
 * become option objects or null. Where `||` is used, 0 and empty text count as unanswered; `l1`
 * and `l2` use `??` and keep a 0.
 */
import { specLabel } from '@/core/format/text';
import type { EditedSpecification } from '../types';
import type { SpecsForm } from './form';

/** The chosen option of a list; the editor's lists differ in what they call an option's text. */
const labelled = (textKey: 'label' | 'display', value: unknown) =>
  value ? { [textKey]: specLabel(String(value)), value } : null;

/**
 * The label is the raw value, without the formatting that `labelled` applies.
 */
const asWritten = (value: unknown) => (value ? { label: value, value } : null);

/** False loads as unanswered. */
const answerOf = (value: unknown) => (value ? String(value === true) : '');

function pairsOf(thresholds: unknown) {
  // { rpm: 5 } becomes [['rpm', 5]]. A missing value becomes null, and any other value that is not
  // an object is kept.
  return typeof thresholds === 'object' && thresholds ? Object.entries(thresholds) : (thresholds ?? null);
}

/** The form's fields for a stored specification. */
export const loadSpecIntoForm = (spec: EditedSpecification): SpecsForm => ({
  ...spec,
  manufacturer: spec.manufacturer
    ? { name: spec.manufacturer, display_name: specLabel(spec.manufacturer) }
    : null,
  country: asWritten(spec.country),
  model_year: spec.year || '',
  engine_displacement: spec.cc || null,
  fuel_type: labelled('label', spec.fuel?.type),
  fuel_mileage_city: spec.mileage?.city || null,
  fuel_mileage_highway: spec.mileage?.highway || null,
  no_of_cylinders: spec.cylinders || null,
  has_turbo: answerOf(spec.has_turbo),
  enable_fuel: answerOf(spec.vehicle_fuel_enabled),
  enable_adblue: answerOf(spec.vehicle_def_enabled),
  vehicle_type: labelled('display', spec.vehicle_type),
  vehicle_class: labelled('label', spec.vehicle_class),
  emmission_standard: labelled('display', spec.emmission_standard),
  drive_type: labelled('label', spec.drive_type),
  obd_connectors: asWritten(spec.obd_connectors),
  hw_config: spec.hw_configs || '',
  stm: spec.STM || null,
  l1: spec.L1 ?? null,
  l2: spec.L2 ?? null,
  additional_info: spec.additional_info || '',
  pid_threshold: pairsOf(spec.pid_threshold),
  addTags: spec.tags ?? [],
  snackbar: {},
});
