/*
 * Pins down how fault records become code strings, how descriptions are matched to them, and what
 * the details show. The description tests run the whole chain: `getCodesSummary` lists the record,
 * `matchInfo` files the answers and `findInfo` looks them up again.
 */
import { getCodesSummary, listHistoryRow } from './codeStrings';
import { findInfo, matchInfo } from './matchInfo';
import { readShownFault } from './readShownFault';
import type { DtcInfoRecord, FaultRecord } from './types';

const listed = (record: FaultRecord) => Object.values(getCodesSummary([record]).uniqueCodes);

// An FMI within the code wins over the field, so 9 is ignored in the first case. Zero is a real
// FMI and a real control unit, while '' and null add nothing. A SID is marked by '|1' before the
// FMI.
test.each<[FaultRecord, string]>([
  [{ code: '5392-7', fmi: 9 }, '5392-7'],
  [{ code: '5392', fmi: 0, mid: 0 }, '5392-0@0'],
  [{ code: 'P1956', fmi: '', mid: null }, 'P1956'],
  [{ code: '790-5', is_sid: true, mid: 11 }, '790|1-5@11'],
])('%j is named %s', (record, codeString) => {
  expect(getCodesSummary([record]).uniqueCodeStrings).toEqual([codeString]);
});

test('a code counts once, and as live only by the number 1', () => {
  // The FMIs 3 and '3' give the same string '1-3', so the second record is a duplicate and isn't
  // listed as stored. The text '1' as status doesn't make a code live.
  const { liveCodes, storedCodes } = getCodesSummary([
    { code: '1', fmi: 3, mid: null, status: 1 },
    { code: '1', fmi: '3', status: 0 },
    { code: '2-4', status: '1' },
  ]);
  expect([liveCodes, storedCodes]).toMatchObject([[{ codeString: '1-3' }], [{ displayCode: '2' }]]);
});

test('a row of the history gets code, FMI and control unit', () => {
  expect(listHistoryRow({ type: '790-5', fmi: 1, mid: 11 })).toMatchObject({
    code: '790',
    fmi: '5',
    dtc_mid: 11,
    codeString: '790-5@11',
  });
});

// The columns are record, answered description, expected store keys, and whether the row finds its
// description. '100' covers '100-18@0' because a '-' follows it, but '100-1' doesn't, because an 8
// follows. Such a merely related answer is kept under its own key, '100-1+M', where the row
// doesn't find it.
test.each<[string, FaultRecord, DtcInfoRecord, string[], boolean]>([
  [
    'the very code',
    { code: '100', fmi: 1, mid: 0 },
    { code: '100', fmi: '1', dtc_mid: 0 },
    ['100-1@0+M'],
    true,
  ],
  ['known without its unit', { code: '5392-7', mid: 61 }, { code: '5392', fmi: 7 }, ['5392-7+M'], true],
  ['known without an FMI', { code: '100', fmi: 18, mid: 0 }, { code: '100' }, ['100-18@0+M'], true],
  ['an FMI that begins alike', { code: '100', fmi: 18, mid: 0 }, { code: '100', fmi: 1 }, ['100-1+M'], false],
  ['a code that ends alike', { code: '1100', fmi: 1 }, { code: '100', fmi: 1 }, ['100-1+M'], false],
  ['another code', { code: '7' }, { code: '100' }, [], false],
])('descriptions: %s', (_, record, info, keys, isDescribed) => {
  const faults = listed(record);
  const store = matchInfo(faults, [info], 'M');
  expect(Object.keys(store)).toEqual(keys);
  expect(faults.map((fault) => findInfo(store, fault, 'M') !== undefined)).toEqual([isDescribed]);
  // The keys end in '+M', so a lookup for another maker must come back empty even for the very
  // same code.
  expect(faults.map((fault) => findInfo(store, fault, 'other maker'))).toEqual([undefined]);
});

test.each<[string, DtcInfoRecord | undefined]>([
  ['no description', undefined],
  ['one for any FMI and control unit', { code: '790', fmi: null, dtc_mid: null }],
])('the details name a code with %s in full', (_, dtcInfo) => {
  // The FMI must come from the code itself, since the description has none or null.
  const [code] = listed({ code: '790-5', is_sid: true, mid: 136 });
  expect(readShownFault({ code, dtcInfo, vehicleId: 'a', timestamp: 5 })).toMatchObject({
    info: { code: '790', fmi: '5' },
    isSid: true,
    mid: 136,
    entityId: 'a-dtc-5',
  });
  // The entity id is made of vehicle id and timestamp, so without a timestamp there is none.
  expect(readShownFault({ code, vehicleId: 'a' })?.entityId).toBeUndefined();
});

test("a push's notification wins over the params, and without it there is nothing to show", () => {
  const params = { notificationId: 'n', vehicle_model: 'x1', manufacturer: 'voz' };
  // The notification has no model, so 'x1' is taken from the params, while its maker replaces
  // 'voz'. The '|1' in the FMI marks a SID.
  const notificationData = { vehicle_id: 'b', manufacturer: 'a_b_c', dtcs: [{ code: '3', fmi: '5|1' }] };
  expect(readShownFault(params, { notificationData })).toMatchObject({
    vehicleId: 'b',
    model: 'A B_c x1',
    isSid: true,
  });
  expect(readShownFault(params)).toBeUndefined();
});
