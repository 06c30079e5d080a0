/*
 * Pins the wording of alerts: the sentences of `describeAlert`, the readings and the fuel rate
 * taken from findings, and the approval badges. Most sentences are checked with a translator that
 * returns its key, so they show the keys themselves, while two tests use the real tables in
 * another language. Those two switch the shared `i18n` and must set it back to English for the
 * tests after them.
 */
import type { AlertLog, AlgorithmResult } from '@/core/records/alert';
import { NO_ACCOUNT } from '@/core/units/accountUnits';
import { createUnits } from '@/core/units/UnitsProvider';
import i18n from '@/i18n';
import type { Translate } from '@/i18n/createI18n';
import { getAIDValue, getFuelRate } from './algorithmReadings';
import { findApprovalBadge } from './approvalBadges';
import { describeAlert } from './describeAlert';

/**
 * Units for no account, so the expected texts are in litres, km/h and °C unless an alert brings
 * units of its own.
 */
const { converters: units, formatter: formatters, fuelOf } = createUnits(NO_ACCOUNT);

/** What stands out is written as [colour:text]. */
const say = (alert: AlertLog, t: Translate = (key) => key) =>
  describeAlert(alert, { t, units, formatters, fuelOf })
    ?.pieces.map((piece) => (typeof piece === 'string' ? piece : `[${piece.color}:${piece.text.trim()}]`))
    .join('');

/**
 * Wraps a result as the first and only entry of `alerts_meta`, the place where `describeAlert`
 * looks for a finding.
 */
const finding = (result: AlgorithmResult): AlertLog => ({ alert_type: 'algo_output', alerts_meta: [result] });
/**
 * The measured value and its normal range, nested the way a finding carries them.
 */
const reading = (value: number, ideal_range: number[]) => ({
  description: { curr_reading: { value }, ideal_range },
});

// Coloured texts are trimmed by `say`, so blanks at their ends don't show here. The 720,000 of
// speeding are milliseconds and give 12 minutes, whereas the 45 of freerunning are seconds. A gas
// account reads 100 as 39 GGE, but as 100 L once a weight is there. The capitals of FUEL_CHORI
// make no difference to the sentence found. A finding with neither a known name nor a boost
// pressure message has no sentence.
test.each<[AlertLog, string | undefined]>([
  [{ alert_type: 'FUEL_CHORI', amount: 37.94 }, '[error:37.9 L]of fuel theft'],
  [{ alert_type: 'fuel_bhara', amount: 100, amount_in_kgs: 18 }, '[primary:100 L  / 18 kg]of fuel filled'],
  [
    { alert_type: 'fuel_bhara', amount: 100, ng_config: { account_type: 'cng', ng_unit: 'gge' } },
    '[primary:39 GGE]of fuel filled',
  ],
  [
    {
      alert_type: 'fuel_bhara',
      amount: 100,
      amount_in_kgs: 18,
      ng_config: { account_type: 'cng', ng_unit: 'gge' },
    },
    '[primary:100 L  / 18 kg]of fuel filled',
  ],
  [{ alert_type: 'fuel_bhara', amount: 100, units: 'imperial' }, '[primary:26.42 gal]of fuel filled'],
  [{ alert_type: 'fuel_low_level', amount: 0, fuel_level: 5 }, 'Low fuel level at [error:5 L]'],
  [{ alert_type: 'fuel_low_level' }, 'Low fuel level at [error:--]'],
  [{ alert_type: 'def_chori', amount: 0.46 }, '[error:0.5 L]of AdBlue theft'],
  [{ alert_type: 'def_low_level', def_level: 17.6 }, 'has low AdBlue level at[error:18%]'],
  [{ type: 'geofence', action: 'exit', fence_name: 'Pune Depot' }, 'Exited  [primary:Pune Depot]'],
  [
    { alert_type: 'speeding', duration: 720_000, max_value: 91.6 },
    'did speeding for[error:12 mins]with max speed of[error:92 km/h]',
  ],
  [
    { alert_type: 'freerun', duration: 45 },
    'did freerunning for[error:45 secs]with max speed of[error:-- km/h]',
  ],
  [{ alert_type: 'dtc', dtcs: [{ code: 'P0217', description: 'Too hot' }] }, '[primary:P0217]— Too hot'],
  [{ alert_type: 'panick' }, 'Panic Button Pressed'],
  [{ alert_type: 'pcw' }, 'Pedestrian collision warning detected'],
  [{ alert_type: 'breath_test' }, 'Breath Test'],
  [{}, undefined],
  [
    finding({ name: 'bat', alert: 'low voltage', health_status: 2, values: reading(22.456, [24, 28.5]) }),
    'Low voltage at [major:22.46 V]— 24 - 28.5 V',
  ],
  [
    finding({ name: 'ect', alert_msg: 'hot', health_status: 3, values: reading(108.4, [80, 95]) }),
    'Hot at [critical:108 °C]— 80 - 95 (°C)',
  ],
  [finding({ name: 'dpf', alert_msg: 'Soot' }), undefined],
])('%j reads "%s"', (alert, sentence) => {
  expect(say(alert)).toBe(sentence);
});

// One type has a Spanish name in the tables; the other has none and keeps the words made from its
// type, "Door Opened".
test('an alert that has no sentence is named in the language that was chosen', async () => {
  await i18n.changeLanguage('es');
  const names = ['hard_brake', 'door_opened'].map((alert_type) => say({ alert_type }, i18n.t));
  // Set back before the expectation, so that a failure here doesn't leave Spanish to the tests
  // that follow.
  await i18n.changeLanguage('en');
  expect(names).toEqual(['Frenada brusca', 'Door Opened']);
});

// The known message appears in Turkish and the unknown one as it came. The joining " at " is
// translated in both cases, which is why a colon stands in its place.
test("a finding's message follows the language", async () => {
  const [known, unknown] = ['Charging voltage is low', 'Loose belt'].map((alert) =>
    finding({ name: 'bat', alert, health_status: 2, values: reading(22, [24, 28]) }),
  );
  await i18n.changeLanguage('tr');
  const texts = [known, unknown].map((alert) => alert && say(alert, i18n.t));
  await i18n.changeLanguage('en');
  expect(texts).toEqual([
    'Şarj voltajı düşük: [major:22 V]— 24 - 28 V',
    'Loose belt: [major:22 V]— 24 - 28 V',
  ]);
});

// The signs ">" and "<" become "Min" and "Max", and another prefix stays as it is. Values are
// rounded to whole numbers, so 1.62 reads 2. A value of exactly 0 is left out, while 0.2 is
// written as 0. Without a unit the blank before it remains.
test.each([
  [{ prefix: '>', value: 1.62, unit: 'bar' }, 'Min 2 bar'],
  [{ prefix: '<', value: 3.4 }, 'Max 3 '],
  [{ prefix: '~', value: 0.2, unit: 'bar' }, '~ 0 bar'],
  [{ value: 0, unit: 'bar' }, 'bar'],
])('the reading %j is "%s"', (threshold, text) => {
  expect(getAIDValue({ values: { description: { threshold } } }, 'threshold')).toBe(text);
});

// Order decides: with the load in first place the result is empty, although a fuel rate follows
// it.
test('only the first entry of the context can be the fuel rate', () => {
  const [rate, load] = [
    { name: 'fuel_rate', value: 21.456, unit: 'L/h' },
    { name: 'load', value: 60, unit: '%' },
  ];
  expect(getFuelRate({ values: { description: { state_context: [rate, load] } } })).toBe('21.46 L/h');
  expect(getFuelRate({ values: { description: { state_context: [load, rate] } } })).toBe('');
});

// A merge outranks an approval given under another key. A status of null counts as pending, but an
// empty one gives no badge, and neither does a record without a status.
test.each([
  [{ 'alert_log_fcw.approval_status': 'approve', 'alert_log_pcw.approval_status': 'merge' }, 'Merged'],
  [{ approval_status: null }, 'Pending Approval'],
  [{ approval_status: 'reset' }, 'Pending Approval'],
  [{ approval_status: '' }, undefined],
  [{ verified: true }, undefined],
])('the badge of %j is %s', (record, text) => {
  expect(findApprovalBadge(record)?.text).toBe(text);
});
