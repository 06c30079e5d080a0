/*
 * Checks how taps on options change the chosen filters, and how chips sum the choice up. The taps
 * of a test run in sequence through `getChoice`, each working on the filters that the one before
 * it left.
 */
import { getChips } from '../getChips';
import type { FilterName, FilterOption, Filters } from '../types';
import { getChoice, isChosen } from './choices';
import { HEALTH_OPTIONS } from './localOptions';
import { nameMappedFilters } from './predefinedFilters';

const record = (id: string) => ({ label: `truck ${id}`, value: { id }, id });
const [a, b, c] = [record('a'), record('b'), record('c')];

/**
 * The copy keeps the caller's `from` unchanged. Each result has to be merged before the next tap,
 * because a toggle looks up the option's position in the current ids.
 */
function tap(name: FilterName, options: readonly FilterOption[], from: Filters = {}) {
  const filters = { ...from };
  for (const option of options) Object.assign(filters, getChoice(option, nameMappedFilters[name], filters));
  return filters;
}

// The second tap on `a` finds its id at position 0 and removes that index from options and ids
// alike, which keeps the two lists parallel.
test('an option that is tapped again leaves with its id, and comes back at the end', () => {
  expect(tap('vehicles', [a, b, c, a])).toEqual({ vehicles: [b, c], vehicleIds: ['b', 'c'] });
  expect(tap('vehicles', [a, b, a, a])).toEqual({ vehicles: [b, a], vehicleIds: ['b', 'a'] });
});

test("a health level is filtered by its text, not by its option's id", () => {
  expect(tap('health', HEALTH_OPTIONS.slice(0, 1)).healthIds).toEqual(['critical']);
});

test('a single choice replaces the last and cannot be untapped', () => {
  const filters = tap('hubs', [a, b, b]);
  expect(filters).toEqual({ hubs: b, hubIds: 'b' });
  expect([a, b].map((option) => isChosen(option, nameMappedFilters.hubs, filters))).toEqual([false, true]);
});

// Here `name` and `filterKey` are both `drivers`, so the ids, written last, replace the options.
test('a kind with one key keeps the ids', () => {
  expect(tap('drivers', [a, b, a])).toEqual({ drivers: ['b'] });
});

// The dealer's keys become null instead of disappearing, since merging a choice can overwrite a
// key but not remove it.
test('choosing a zone drops the dealer', () => {
  const filters = tap('zone', [{ label: 'West', value: 'z' }], tap('dealer_name', [a]));
  expect(filters).toMatchObject({ zoneIds: ['z'], dealer_name: null, dealer_name_ids: null });
});

test('a chip names the first choice, counts the rest and clears both keys', () => {
  const truck = { ...a, label: 'MH12XP3371' };
  const chosen = tap('vehicles', [truck, b, c], { currentAccountId: '7', uptimeFilters: {} });
  const filters = tap('health', HEALTH_OPTIONS.slice(0, 1), chosen);
  const t = (key: string) => (key === 'critical' ? 'Très grave' : key);
  expect(getChips(filters, t)).toEqual([
    { key: 'vehicles', label: 'MH12XP3371 + 2', clearedKeys: ['vehicles', 'vehicleIds'] },
    { key: 'health', label: 'Très Grave', clearedKeys: ['health', 'healthIds'] },
  ]);
  expect(getChips(filters, t, ['health'])).toHaveLength(1);
});
