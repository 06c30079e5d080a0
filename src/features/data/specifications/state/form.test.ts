import type { Action } from '@reduxjs/toolkit';
import { formReducer, INITIAL_FORM } from '../portal/form';
import * as edit from '../portal/formActions';
import { getAllConnectorsSuccess } from './catalogues';

const config = (id: string) => edit.addHwConfig(id, { generation: 'Gen 3', version: '1.2' });
const pid = (value: string) => [edit.changeSpecsFieldValue('pid_value', value), edit.addPidList('pid_list')];
const information = (key: string, value: string) => [
  edit.changeAddInfoFieldValue('key', key),
  edit.changeAddInfoFieldValue('value', value),
  edit.addAdditionalInfo(),
];
const part = (Description: string) => edit.addHWReqValue('', { Description, Marsolv_part_code: 'P' }, 'c1');
const entry = { hw_config_id: 'c1', hw_config_name: 'Gen 3 1.2' };
const connectors = getAllConnectorsSuccess({ data: [{ id: 'gbt' }, { id: 'ccs2' }] });

test.each<[string, Action[], Record<string, unknown>]>([
  [
    'a removed configuration is remembered',
    [config('c1'), config('c2'), edit.removeHwConfig('c2')],
    {
      hw_config: { c1: entry },
      validCotaString: { c1: true, c2: true },
      removed_hw_config: ['c2'],
      unset_hw_config: ['hw_configs.c2'],
    },
  ],
  [
    'a value goes to the firmware, the configuration or beside it',
    [
      config('c1'),
      edit.addHWConfigValue('stm', null, 'c1', 'firmwares'),
      edit.addHWConfigValue('port', 'obd', 'c1'),
      edit.addHWConfigValue('note', 'new'),
    ],
    { hw_config: { c1: { ...entry, firmwares: { stm: {} }, port: 'obd' }, note: 'new' } },
  ],
  [
    'mountings and parts are edited by their place',
    [
      config('c1'),
      edit.addAuxMountings('c1'),
      edit.addAuxMountings('c1'),
      edit.addAuxMountingsValue('location', 'roof', 'c1', 1),
      edit.removeAuxMounting('c1', 0),
      part('Cable'),
      part('Antenna'),
      edit.addHWReqValue('', { Description: 'Lost' }),
      edit.addHwReqCount('count', 2, 'c1', 1),
      edit.removeHwReq('c1', 0),
    ],
    {
      hw_config: {
        c1: {
          ...entry,
          aux_mountings: [{ location: 'roof', settings: '' }],
          hw_req: [{ name: 'Antenna', part_no: 'P', count: 2 }],
        },
      },
    },
  ],
  [
    'a PID has its own filters, and takes them along when it goes',
    [
      ...pid('190'),
      edit.changePidFieldValue('key', 'min', '190'),
      edit.changePidFieldValue('value', 5, '190'),
      edit.addPidField('190'),
      ...pid('84'),
      edit.removePidFromList('ignored', '84'),
    ],
    {
      pid_list: ['190'],
      pid_value: '',
      pid_filter: { 190: { min: 5 } },
      pid_filter_raw: { 190: { key: '', value: '' } },
    },
  ],
  [
    'loaded thresholds are pairs, added ones records',
    [
      edit.setSpecs({ id: 's', pid_threshold: { rpm: 3000, speed: 90 } }),
      edit.addPidThreshold({ key: 'load', min: 0, max: 1 }),
      edit.updatePidThreshold('max', 100, 2),
      edit.removePidThreshold(0),
    ],
    { pid_threshold: [['speed', 90], { key: 'load', min: 0, max: 100 }] },
  ],
  [
    'what a load leaves as "" can be added to',
    [
      edit.setSpecs({ id: 's' }),
      config('c1'),
      ...information('colour', 'red'),
      ...information('cab', 'day'),
      edit.removeAdditionalInfo('colour'),
    ],
    {
      hw_config: { c1: entry },
      additional_info: { cab: 'day' },
      unset: ['additional_info.colour'],
      removeAdditionaInfoFlag: true,
    },
  ],
  [
    'a load turns codes into options, and false into no answer',
    [
      edit.setSpecs({
        id: 's',
        manufacturer: 'voz',
        vehicle_type: 'backhoe_loader',
        fuel: { type: 'diesel' },
        has_turbo: false,
        vehicle_fuel_enabled: true,
        vehicle_def_enabled: 1,
      }),
      edit.setSpecs(null, { c9: {} }),
    ],
    {
      manufacturer: { name: 'voz', display_name: 'Voz' },
      vehicle_type: { display: 'Backhoe Loader', value: 'backhoe_loader' },
      fuel_type: { label: 'Diesel', value: 'diesel' },
      country: null,
      has_turbo: '',
      enable_fuel: 'true',
      enable_adblue: 'false',
      hw_config: { c9: {} },
    },
  ],
  [
    'stored and new tags are removed apart',
    [
      edit.setSpecs({ id: 's', tags: ['a', 'b'] }),
      edit.removeTags('a'),
      edit.addNewTags('c'),
      edit.addNewTags('d'),
      edit.removeNewTags('c'),
    ],
    { tags: ['b'], addTags: ['a', 'b'], removeTags: ['a'], newTags: ['d'] },
  ],
  [
    'a reset leaves nothing of what was edited',
    [config('c1'), edit.setModelYearRange('min', 2020), edit.resetSpecsForm()],
    { hw_config: {}, validCotaString: true, model_year_range: undefined, tags: undefined },
  ],
  [
    'chosen connectors become their records',
    [edit.changeSpecsFieldValue('connector_type', ['ccs2']), connectors],
    { connector_type: [{ id: 'ccs2' }] },
  ],
  ['no chosen connector stays none', [connectors], { connector_type: null }],
])('%s', (_, actions, expected) => {
  const before = JSON.stringify(INITIAL_FORM);
  const form: typeof expected = actions.reduce((state, action) => formReducer(state, action), INITIAL_FORM);
  expect(Object.fromEntries(Object.keys(expected).map((key) => [key, form[key]]))).toEqual(expected);
  expect(JSON.stringify(INITIAL_FORM)).toBe(before);
});
