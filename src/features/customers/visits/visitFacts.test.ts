import { loadTable } from '@/i18n/languages';
import { getCheckinDetails } from './visitFacts';

const rowsOf = (visit: Parameters<typeof getCheckinDetails>[0]) =>
  Object.fromEntries(getCheckinDetails(visit)?.data?.map(({ label, value }) => [label, value]) ?? []);

test('a place comes with its longitude first, and times as numbers or texts', () => {
  const visit = {
    checkinLocation: '73.85,18.52',
    checkinTimestamp: '2026-03-11T04:30:00.000Z',
    checkoutTimestamp: Date.parse('2026-03-11T05:15:00.000Z'),
  };
  expect(getCheckinDetails(visit)?.markerCoordinates).toEqual({ latitude: 18.52, longitude: 73.85 });
  expect(rowsOf(visit)).toEqual({ 'Start Time': expect.any(String), Duration: '45 minutes' });
});

test('what a visit lacks is left out of its details', () => {
  const visit = {
    firstName: 'Asha',
    lastName: null,
    endTimestamp: 1e12,
    checkinLocation: null,
    accountName: '',
  };
  expect(getCheckinDetails(visit)?.markerCoordinates).toBeUndefined();
  expect(rowsOf(visit)).toEqual({ 'End Time': expect.any(String), 'Attended By': 'Asha' });
});

/** They reach the map's page as params, so the check of written-out keys doesn't see them. */
test.each(['fr_ca', 'es', 'tr'])('the facts have their labels in "%s"', async (code) => {
  const visit = {
    accountName: 'A',
    firstName: 'Asha',
    checkinTimestamp: 1e12,
    checkoutTimestamp: 2e12,
    endTimestamp: 2e12,
  };
  const translation = (await loadTable(code))?.translation ?? {};
  const labels = Object.keys(rowsOf(visit));
  expect(labels).toHaveLength(5);
  expect(labels.filter((label) => !Object.hasOwn(translation, label))).toEqual([]);
});
