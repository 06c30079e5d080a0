/** @jest-environment node */
import type { Action } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import { checkIfPidAlreadyExists } from '@/core/store/portalAccessors';
import { store } from '@/core/store/store';
import { every } from '@/core/store/workers';
import { createSpecsModule } from '@/features/data/specifications/module';
import * as attachment from '@/features/data/specifications/portal/attachmentState';
import * as details from '@/features/data/specifications/portal/detailsState';
import * as form from '@/features/data/specifications/portal/formActions';
import * as summaries from '@/features/data/specifications/portal/summariesState';
import * as catalogues from '@/features/data/specifications/state/catalogues';
import { createVehicleModule } from '@/features/data/vehicle/module';
import { createModalModule } from '@/features/services/uiState/modal/module';
import { setModalData, setModalState } from '@/features/services/uiState/modal/state/modalActions';
import { setSnackbarObj } from '@/features/services/uiState/state/snackbar';
import { forkSandbox } from './forkSandbox';
import { type Control, signInAsStaff } from './signInAsStaff';

// Gives the same id for each call and keeps the rest of the library real.
jest.mock('expo-crypto', () => ({ ...jest.requireActual('expo-crypto'), randomUUID: () => 'random' }));

const sandbox = forkSandbox();
/**
 * Set in beforeAll, so it can be used inside tests and hooks but not while the file is being
 * loaded.
 */
let control: Control;

const HAULIER = '700000000000000001';
const specs = () => store.getState().specs;
const editor = () => specs()?.addSpecsForm;
const until = (check: () => void) => waitFor(check, { timeout: 10_000, interval: 10 });

/** The snackbar's messages, which no module of the app keeps. */
const notices: unknown[] = [];
/**
 * Added to the store below as a module with workers and no reducers.
 */
const listener = every(setSnackbarObj, ({ payload }) => notices.push(payload.message));

/** Dispatches a request and waits until what `read` gives is no longer loading. */
async function settled<Part>(action: Action, read: () => Part): Promise<Part> {
  store.dispatch(action);
  // The matcher throws on undefined, with "not" as well, so a missing part of the state keeps the
  // wait going. A request has to raise its flag during the dispatch, or the state from before it
  // would be returned.
  await until(() => expect(read()).not.toMatchObject({ loading: true }));
  return read();
}

async function noticeAfter(action: Action) {
  // Emptied in place, because the listener keeps pushing to this same array.
  notices.length = 0;
  store.dispatch(action);
  // Waits for one notice and no more: two that arrive together would make the wait run out.
  await until(() => expect(notices).toHaveLength(1));
  return notices[0];
}

/**
 * Registering and updating take no arguments; they send what lies in this field of the form.
 */
const toBeSaved = (fields: object) => store.dispatch(form.changeSpecsFieldValue('specsFinalObject', fields));

beforeAll(async () => {
  // The sign-in comes first, since the specifications module starts fetching as soon as it is
  // added.
  control = await signInAsStaff(sandbox());
  store.addModules([
    createVehicleModule(),
    createSpecsModule(true, false, true),
    { id: 'listener', reducerMap: {}, workers: [listener] },
  ]);
});

afterEach(async () => expect(await control.listRefusals()).toEqual([]));

test('the module fetches the specifications of the account and all seven catalogues', async () => {
  // Asks for at least one element with these fields, whatever else the element or the list holds.
  const holding = (item: object) => expect.arrayContaining([expect.objectContaining(item)]);
  // The answers may come in any order, so one wait covers them all.
  await until(() =>
    expect(specs()).toMatchObject({
      hashedSpecs: { [HAULIER]: { display_model: 'Haulmark 4228' } },
      allSpecs: { specs: holding({ id: HAULIER }), paging: { pnum: 1, psize: 25 } },
      manufacturersList: holding({ name: 'rudvalen' }),
      vehicleTypes: holding({ display: 'Backhoe Loader', value: 'backhoe_loader' }),
      emissionStandards: holding({ display: 'BS6', value: 'bs6' }),
      connectorTypes: holding({ id: 'ccs2' }),
      hwConfigList: holding({ generation: 'Gen 3' }),
      hwPartList: { output: holding({ Marsolv_part_code: 'ANT-001' }) },
    }),
  );
});

test('a specification is registered, found, updated, attached, logged and detached', async () => {
  // The ampersand and the spaces matter: unless they are encoded, a search for this model would be
  // cut off at "&".
  const model = 'ridge & dale 12';
  // Fills the form from a stored specification, so the new PID joins a list that belongs to it.
  // Then 190 is known and 84 is not.
  store.dispatch(form.setSpecs(specs()?.hashedSpecs[HAULIER]));
  store.dispatch(form.changeSpecsFieldValue('pid_value', '190'));
  store.dispatch(form.addPidList('pid_list'));
  expect(['190', '84'].map(checkIfPidAlreadyExists)).toEqual([true, false]);

  // A copy of the stored specification under another model and year, so that the search below can
  // tell the two apart.
  toBeSaved({ ...specs()?.hashedSpecs[HAULIER], _id: 'stored', model, year: 2024 });
  expect(await noticeAfter(form.registerSpecs())).toBe('Specifications Successfully Registered.');
  expect(editor()?.registerSpecs).toMatchObject({ loaded: true, result: { model } });

  const criteria = { query: model, year: 2024, manufacturer: ['zelt', 'rudvalen'], sort: 'desc' };
  // With normalize, the list holds ids instead of records, which is why its first element serves
  // as the id. A specification needs to match just one of the two manufacturers.
  const found = await settled(catalogues.getAllSpecifications(criteria, { normalize: true }), specs);
  expect(found?.list).toHaveLength(1);
  const specId = found?.list[0] ?? '';

  // Sends the id and the one changed field. The model is still there when the details are fetched
  // below, so an update leaves the other fields alone.
  toBeSaved({ id: specId, no_of_gears: 16 });
  expect(await noticeAfter(form.updateSpecs())).toBe('Specifications Successfully Updated.');

  const fitting = { vehicleId: 'in0002', specId };
  expect(await noticeAfter(attachment.attachSpecAction(fitting))).toBe('Spec Attached Successfully!');
  // Just the specification of in0002, the vehicle of the second argument, is expected back.
  store.dispatch(details.getVehicleSpecDetailsAction({ vids: ['in0001'] }, { vids: ['in0002'] }));
  await until(() =>
    expect(specs()?.specsByIdNormalized).toMatchObject({
      list: [specId],
      hashedList: { [specId]: { model, no_of_gears: 16 } },
      status: 200,
    }),
  );

  expect(await noticeAfter(attachment.detachSpecAction(fitting))).toBe('Spec Detached Successfully!');
  // The newest entry comes first: the detachment, then the attachment.
  expect(
    await settled(attachment.getSpecAttachDetachLogs('in0002'), () => specs()?.specAttachDetachLogs),
  ).toMatchObject({ vId: 'in0002', logs: [{ did_attach: false }, { did_attach: true }] });
  // The same detachment again fails, and the reason is kept in the state of the request.
  expect(await settled(attachment.detachSpecAction(fitting), () => specs()?.detachSpec)).toMatchObject({
    error: true,
    errorMessage: 'It is not attached to this vehicle',
  });
});

test('an answer that says yes but holds no specification ends the wait as a failure', async () => {
  // Replaces one answer with a bare 201, a code of success without the record that should come
  // with it.
  await control.fail('specs/createV2', { code: 201, times: 1 });
  expect(await settled(form.registerSpecs(), () => editor()?.registerSpecs)).toMatchObject({
    loaded: false,
    error: expect.any(Error),
  });
});

test('a configuration is saved for the specification of its dialog, which then closes', async () => {
  const id = 'edit-config-spec-modal';
  const values = {
    scale_params: '[1, 2]',
    is_json: true,
    consumption_reset_lower_bound: 'x',
    allow_code_clear: 'no',
  };
  // The id of the specification is taken from the dialog's data. The modal module is not in the
  // store yet, so there is no id and the general error appears.
  expect(await noticeAfter(details.createSpecConfigAction(values))).toBe('Some Error Occured.');

  store.addModules([createModalModule()]);
  store.dispatch(setModalState(id, true));
  store.dispatch(setModalData(id, { id: HAULIER }));
  // With is_json set, the text is parsed before it is saved, and "[1," is cut short. The dialog
  // keeps its data, as the next attempt needs it.
  expect(await noticeAfter(details.createSpecConfigAction({ ...values, scale_params: '[1,' }))).toMatch(
    /JSON/,
  );
  expect(await noticeAfter(details.createSpecConfigAction(values))).toBe('Spec Config Saved Successfully');
  expect(store.getState().modal?.[id]).toEqual({ state: false, data: {} });

  const saved = await settled(details.getSpecsByIdsNormalized([HAULIER]), () => specs()?.specsByIdNormalized);
  // Shows how the texts are turned into values: "[1, 2]" becomes an array, "x", which is no
  // number, becomes null, and "no" becomes false inside an object.
  expect(saved?.hashedList?.[HAULIER]?.configs).toEqual([
    { section: 'fuel_algo', name: 'scale_params', value: [1, 2] },
    { section: 'fuel_algo', name: 'consumption_reset_lower_bound', value: null },
    { section: 'allow_code_clear', value: { value: false } },
  ]);
  // No ids is a valid request: it replaces the earlier result with an empty list and is not an
  // error.
  expect(
    await settled(details.getSpecsByIdsNormalized([]), () => specs()?.specsByIdNormalized),
  ).toMatchObject({
    list: [],
    error: false,
  });
});

test('both summaries tell the same of a specification, and each has its own words for none', async () => {
  const period = { start: Date.parse('2026-03-02'), end: Date.parse('2026-03-05') };
  // The id may be left out, which the last check of this test uses to get the message that asks
  // for one.
  const one = (specId?: string) =>
    settled(
      summaries.getMileageSummaryForSpec({ ...period, specId }),
      () => store.getState().specsSlice?.updateVehicleMileageSummaryForSpec,
    );
  const several = (specIds: string[]) =>
    settled(
      summaries.getVehicleSpecModelSummary({ ...period, specIds }),
      () => store.getState().specsSlice?.vehicleSpecModelSummary,
    );

  const row = (await one(HAULIER))?.data;
  // Makes sure that there is something to compare, as two empty summaries would agree as well.
  expect(row?.total_distance).toBeGreaterThan(0);
  // The same figures under other names. The unknown id is simply absent from the result and does
  // not spoil the rest.
  expect((await several([HAULIER, 'unknown']))?.data).toEqual({
    [HAULIER]: { totalDistance: row?.total_distance, totalFuel: row?.total_fuel, mileage: row?.mileage },
  });
  // The two messages differ by one letter, "occured" here and "occurred" below, and the data is
  // null here and an empty object there. The patterns hold each summary to its own.
  expect(await one('unknown')).toMatchObject({ data: null, errorMessage: expect.stringMatching(/occured/) });
  expect(await several(['unknown'])).toMatchObject({
    data: {},
    errorMessage: expect.stringMatching(/occurred/),
  });
  expect((await one())?.errorMessage).toMatch(/^Please pass/);
});

test('a failed look-up opens the snackbar of the form, unless it was for hardware parts', async () => {
  // Both faults are set ahead, as they concern different paths, and each is used up by one
  // request.
  await control.fail('dashboard_apis', { code: 500, times: 1 });
  await control.fail('vehicletypes', { code: 500, msg: 'Out of order', times: 1 });
  expect((await settled(catalogues.getHwPartList(), specs))?.error).toBeTruthy();
  // Checked before the second look-up fails, since that one does fill the snackbar.
  expect(editor()?.snackbar).toEqual({});
  await settled(catalogues.getVehicleTypes(), specs);
  expect(editor()?.snackbar).toEqual({ open: true, message: 'Out of order', varient: 'error' });
});
