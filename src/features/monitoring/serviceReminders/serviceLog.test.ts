import { findMistakes, type ServiceLogForm, startForm, toHistoryEntry } from './serviceLog';

const reminder = {
  id: 'r1',
  account_id: 42,
  accounts_with_access: ['a', '', null, 'undefined', 'b'],
  entity_id: 'v1',
  entity_type: 'vehicle',
  spec_id: 's1',
  vehicle_info: { odo: 987.6, engine_hours: 12.2 },
};
const filled = { ...startForm(reminder), cost: '500' };

test('a reading of 0 is no reading, and all that is missing is found at once', () => {
  const form = startForm({ id: 'r1', vehicle_info: { odo: 0, engine_hours: null } });
  expect(findMistakes(form)).toEqual(['odometer', 'cost', 'engineHours']);
});

test.each<[Partial<ServiceLogForm>, string[]]>([
  [{ odometer: '0', cost: ' 12. ' }, []],
  [{ cost: '1,250' }, ['cost']],
  [{ odometer: '.', engineHours: '12h' }, ['odometer', 'engineHours']],
  [{ cost: '-5', date: new Date(Number.NaN) }, ['date', 'cost']],
])('%j has the mistakes %j', (changes, mistakes) => {
  expect(findMistakes({ ...filled, ...changes })).toEqual(mistakes);
});

test('the entry cuts decimals and names only real accounts', () => {
  expect(toHistoryEntry({ ...filled, cost: ' 99.9', date: new Date(5000) }, reminder)).toEqual({
    end_date: 5000,
    complete_odo: 988,
    account_id: '42',
    accounts_with_access: ['a', 'b'],
    entity_id: 'v1',
    entity_type: 'vehicle',
    spec_id: 's1',
    reminders_done: ['r1'],
    complete_engine_hours: 12,
    service_cost: { value: 99, currency: 'INR' },
    comment: '',
  });
});
