/*
 * Checks how the back end's counts become chips, how presses change the selection, and which
 * states a selection asks for.
 */
import {
  type ChipState,
  getNextState,
  getStatesCounts,
  getVehicleStateArray,
  type StateSelection,
} from './vehicleStates';

const row = (...input: Parameters<typeof getStatesCounts>) =>
  getStatesCounts(...input)
    .vehicleStatuses.map(({ status, count }) => `${status} ${count}`)
    .join(', ');

test('chips count their states, and "ALL" also those without a chip', () => {
  // "ALL" is 3 + 2 + 1 + 4 + 2 and includes the two under `null`, which have no chip; "OFFLINE"
  // joins 1 and 4.
  expect(row({ moving: 3, idling: 2, out_of_network: 1, offline: 4, null: 2 })).toBe(
    'ALL 12, IDLING 2, MOVING 3, PARKED 0, STOPPED 0, NO GPS 0, OFFLINE 5',
  );
  expect(row({ parked: 1 }, { isEvAccount: true })).toContain('PARKED 1, CHARGING 0, STOPPED 0');
  // "ON" sums 1 + 2 + 3 and "OFF" 4 + 5 + 6. The electric flag adds no charging chip here.
  const machines = { on: 1, moving: 2, idling: 3, off: 4, parked: 5, stopped: 6, out_of_network: 7 };
  expect(row(machines, { isCeAccount: true, isEvAccount: true })).toBe(
    'ALL 28, ON 6, OFF 15, NO GPS 0, OFFLINE 7',
  );
});

test('presses add and remove states, and the selection is never empty', () => {
  const presses: ChipState[] = ['MOVING', 'IDLING', 'MOVING', 'IDLING', 'PARKED', 'ALL'];
  let selection: StateSelection = ['ALL'];
  const seen = presses.map((pressed) => {
    selection = getNextState(selection, pressed);
    return selection.join('+');
  });
  expect(seen).toEqual(['MOVING', 'MOVING+IDLING', 'IDLING', 'ALL', 'PARKED', 'ALL']);
  // `toBe` compares identity: pressing "ALL" again must give a new array, since that is what makes
  // the list fetch anew.
  expect(getNextState(selection, 'ALL')).not.toBe(selection);
});

// The order follows the table of states, not the presses, and "moving" is kept twice when two
// chips include it.
test.each([
  [['OFFLINE'], ['out_of_network,offline']],
  [
    ['ON', 'MOVING'],
    ['moving', 'on', 'moving', 'idling'],
  ],
  [['ALL'], []],
])('%j asks for %j', (selection, states) => {
  expect(getVehicleStateArray(selection)).toEqual(states);
});
