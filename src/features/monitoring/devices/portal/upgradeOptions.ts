// What the dialog of a firmware upgrade offers; the operator's web portal has that dialog.

export const PRE_CHECKS_INITIAL_VALUE = {
  ignitionOff: { name: 'ignitionOff', label: 'ignition off' },
  ignitionOn: { name: 'ignitionOn', label: 'ignition on' },
  noRetry: { name: 'noRetry', label: 'no retry' },
  onlyCheckPlatform: { name: 'onlyCheckPlatform', label: 'only check platform' },
};

export const NETWORK_OPTIONS = [
  { value: 2, label: '2(2G)' },
  { value: 3, label: '3(3G/LTE)' },
];

export const STATUS_ICONS = {
  done: 'fa fa-check',
  sent: 'fa fa-check',
  marked: 'fa fa-clock-o',
  pending: 'fa fa-clock-o',
};

export const EMPTY_OBJECT = {};

export const SINGLE_COTA_MODAL_ID = 'single-cota-modal-id';
