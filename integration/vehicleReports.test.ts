/** @jest-environment node */
import type { Action } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import axios from 'axios';
import { getConfig, setConfig } from '@/core/config/configStore';
import { store } from '@/core/store/store';
import { fetchVehicleHistory } from '@/features/data/positionHistory/api/fetchVehicleHistory';
import { splitHistoryRange } from '@/features/data/positionHistory/api/splitHistoryRange';
import { createVehicleModule } from '@/features/data/vehicle/module';
import * as portalSummaries from '@/features/data/vehicle/portal/summaryActions';
import { getDPFRegenLoss } from '@/features/data/vehicle/portal/vehicleSliceExtended';
import { setCurrentVehicle } from '@/features/data/vehicle/state/actions/records';
import * as reports from '@/features/data/vehicle/state/actions/reports';
import * as summaries from '@/features/data/vehicle/state/actions/summaries';
import * as slice from '@/features/data/vehicle/state/vehicleSlice';
import {
  exportHubReportFile,
  exportHubStoppageReportFile,
  exportOdoReportFile,
} from '@/features/fleet/reports/api/reportFiles';
import { runDashboardQuery } from '@/features/services/dashboardQuery/runDashboardQuery';
import { createFilterModule } from '@/features/shared/filters/module';
import { setFilterValue } from '@/features/shared/filters/state/filters';
import { getDataSource } from '@/features/shared/widgets/dataSources/registry';
import { createWidgetsModule } from '@/features/shared/widgets/module';
import * as widgets from '@/features/shared/widgets/state/actions';
import { loginAPI } from '@/features/user/auth/api/login';
import { saveFile } from '@/platform/files';
import { forkSandbox } from './forkSandbox';

jest.mock('@/platform/files', () => ({ saveFile: jest.fn(), shareFile: jest.fn() }));
jest.mock('@/core/env/portal', () => ({ isLocationOriginForBlueEnv: () => true }));
jest.mock('expo-crypto', () => ({ ...jest.requireActual('expo-crypto'), randomUUID: () => 'random' }));

// What the app asks for, the sandbox must understand: it refuses every column and key that it doesn't know.
const sandbox = forkSandbox();

const DAY = 86_400_000;
/** The sandbox's clock starts here. */
const now = Date.parse('2026-03-11T10:00:00+05:30');
const end = Date.parse('2026-03-10T00:00:00+05:30');
const start = end - 60 * DAY;
const period = { startTime: start, endTime: end };
/** A lorry with driving modes and days of bad health. */
let vid = '';

const vehicle = () => store.getState().vehicle;
const details = () => store.getState().vehicleSlice;
const sum = (amounts: unknown[] = []) => amounts.reduce<number>((total, amount) => total + Number(amount), 0);

/** Dispatches a request and waits until what `read` gives is no longer loading. */
async function settled<Part extends { loading?: boolean; fetching?: boolean } | undefined>(
  action: Action,
  read: () => Part,
) {
  store.dispatch(action);
  await waitFor(() => expect(read()?.loading || read()?.fetching).toBeFalsy(), {
    timeout: 10_000,
    interval: 10,
  });
  return read();
}

beforeAll(async () => {
  const { username = '', password = '' } = sandbox().sampleUsers[0] ?? {};
  setConfig({ baseUrl: sandbox().settings.BASE_URL });
  await loginAPI({ username, pwd: password });
  store.addModules([createVehicleModule(), createFilterModule(), createWidgetsModule()]);
  const worst = await runDashboardQuery<{ id: string }>(
    {
      filter: [{ timestamp: '<timeRange>', 'spec.model': { like: ['haulmark 42'] } }],
      select: { 'vehicle.id': { value: true, as: 'id' }, 'loss_calcs_alert.id': { count: true, as: 'days' } },
      order_by: { days: -1 },
    },
    period,
    ['vehicle.id'],
  );
  vid = worst?.result?.output?.[0]?.id ?? '';
  store.dispatch(setCurrentVehicle(vid));
});

test('the road runs on from the archives into the recent store', async () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now);
  const span = { start: now - 63 * DAY, end: now - 59 * DAY };
  const seam = splitHistoryRange(span.start, span.end).normal?.startTime ?? 0;
  const times = (await fetchVehicleHistory({ vid, ...span })).hist.map(({ timestamp }) => timestamp);
  clock.mockRestore();
  expect(times).toEqual([...new Set(times)].sort());
  const before = times.findLast((time) => time < seam) ?? 0;
  const after = times.find((time) => time >= seam) ?? Infinity;
  expect(after - before).toBeLessThan(DAY / 24);
});

test.each([
  ['OdoReports', exportOdoReportFile],
  ['HubReports', exportHubReportFile],
  ['HubStoppageReports', exportHubStoppageReportFile],
])('the sheet of %s is saved and shared', async (prefix, exportFile) => {
  await expect(exportFile({ start: end - 7 * DAY, end, psize: 100, pnum: 1 })).resolves.toBe('successful');
  expect(jest.mocked(saveFile).mock.lastCall?.[0]).toMatch(new RegExp(`^${prefix}.*xlsx$`));
});

test('summary, utilisation, daily mileage and driving modes tell the same distance', async () => {
  const history = await settled(
    summaries.getHistorySummary({ vid, start, end }),
    () => vehicle()?.historySummary,
  );
  const used = await settled(
    reports.getVehicleUtilization({ vehicleId: vid, startTime: new Date(start), endTime: new Date(end) }),
    () => vehicle()?.vehicleUtilization,
  );
  const daily = await settled(
    reports.getVehicleMileageReport({ vehicleId: vid, start, end, pnum: 1, psize: 200 }),
    () => vehicle()?.mileageReport,
  );
  const modes = await settled(
    summaries.getDRVHistorySummary({ vehicleId: vid, ...period }),
    () => vehicle()?.drvHistorySummary,
  );

  const { distance = 0, rdv_multi_mode } = history?.data?.[vid] ?? {};
  expect(distance).toBeGreaterThan(1000);
  expect(sum(rdv_multi_mode?.map((mode) => mode?.percent))).toBe(100);
  const summary = await settled(
    portalSummaries.getVehicleSummary({ vid, start, end }),
    () => vehicle()?.vehicleSummary,
  );
  expect(summary?.data.summaryData).toMatchObject({ distance });
  expect(used?.data.Distance).toBeCloseTo(distance);
  expect(sum(daily?.data?.[vid]?.output?.map((day) => day.distance))).toBeCloseTo(distance);
  expect(sum(modes?.data?.[vid]?.rdv_multi_mode?.map((mode) => mode.distance))).toBeCloseTo(distance);
});

test.each([
  ['hubReport', reports.getVehicleHubReport],
  ['odoReport', reports.getOdoReport],
  ['hubStoppageReport', reports.getHubStoppageReport],
] as const)('%s grows by a page', async (name, request) => {
  const accountId = getConfig().accountId ?? '';
  for (const pnum of [1, 2])
    await settled(request({ accountId, start, end, psize: 10, pnum }), () => vehicle()?.[name]);
  expect(new Set(vehicle()?.[name].data?.[accountId]?.map((row) => JSON.stringify(row))).size).toBe(20);
});

test('the alert summaries give each kind its figures', async () => {
  const span = { vid, start, end };
  store.dispatch(portalSummaries.getVehicleSummaryBehaviourData(span));
  const fuel = await settled(
    portalSummaries.getVehicleSummaryFuelAlerts(span),
    () => vehicle()?.vehicleSummary.fuelData,
  );
  const adBlue = await settled(
    portalSummaries.getVehicleSummaryAdBlueAlerts(span),
    () => vehicle()?.vehicleSummary.adBlueData,
  );
  await waitFor(() => expect(vehicle()?.vehicleSummary.data.behaviourDataLoader).toBe(false));

  expect(vehicle()?.vehicleSummary.data.behaviourData?.idling).toMatchObject([
    { title: 'Count' },
    { title: 'Fuel Consumed', unit: 'L', is_fuel: true },
    { title: 'Duration', value: expect.stringMatching(/^\d+ d/) },
  ]);
  expect(fuel?.data.fuel_filling).toHaveLength(2);
  expect(adBlue?.data.def_filling?.[1]?.value).toMatch(/^\d+\.\d\d$/);
});

describe('losses', () => {
  const losses = () => details()?.vehicleSummaryLossDetails;
  const totalLoss = () => settled(slice.getTotalVehicleLoss(), () => losses()?.totalLoss);
  const setThreshold = (litres?: number) => store.dispatch(setFilterValue(`minFuelThreshold-${vid}`, litres));

  test('need a period', async () => {
    store.dispatch(setFilterValue('dateRangeForLossSummary', { startTime: start }));
    expect((await totalLoss())?.errorMessage).toBe('Invalid date range');
  });

  describe('of a period', () => {
    beforeEach(() => {
      store.dispatch(setFilterValue('dateRangeForLossSummary', period));
      setThreshold(0);
    });

    test('count only above the threshold, and not at all without one', async () => {
      const all = await totalLoss();
      expect(all?.totalLoss).toBeCloseTo(sum([all?.idling, all?.theft, all?.badHealth, all?.others]));
      setThreshold(Number(all?.idling));
      expect(await totalLoss()).toMatchObject({ errorMessage: null, idling: null, idleTime: null });
      setThreshold();
      expect(await totalLoss()).toMatchObject({ errorMessage: null, others: null, totalLoss: 0 });
    });

    test('are the same when asked for by vehicle and period, and so is that of regenerations', async () => {
      setThreshold(0);
      const { totalLoss: total, others } = (await totalLoss()) ?? {};
      const summary = await settled(slice.getVehicleSummaryLossDetails({ vid, ...period }), losses);
      expect(summary?.data).toMatchObject({ totalLoss: total, others });
      const rest = await settled(
        getDPFRegenLoss(),
        () => store.getState().vehicleSliceExtended?.othersLosses,
      );
      expect(rest?.lossDueToDPFRegen).toEqual({ excessFuel: others });
    });

    test.each([
      ['idling', slice.getVehicleLossDetailsForIdling],
      ['theft', slice.getVehicleLossDetailsForTheft],
      ['badHealth', slice.getVehicleLossDetailsForBadHealth],
    ] as const)('through %s add up, page by page, to their total', async (kind, request) => {
      const table = () => losses()?.lossDetails[kind];
      do expect((await settled(request(), table))?.errorMessage).toBeNull();
      while (!table()?.isLastPage);
      expect(sum(table()?.data.map((row) => row.moneyLoss))).toBeCloseTo(Number((await totalLoss())?.[kind]));
    });

    test('through bad health have causes', async () => {
      store.dispatch(slice.resetLossDetailsForBadHealth());
      const table = await settled(
        slice.getVehicleLossDetailsForBadHealth(),
        () => losses()?.lossDetails.badHealth,
      );
      const causes = await settled(
        slice.setBadHealthDetailsView({ id: String(table?.data[0]?.id) }),
        () => store.getState().vehicleSliceExtended?.vehicleSummaryLossDueToBadHealth.badHealthDetails,
      );
      expect(causes?.data[0]).toMatchObject({ type: 'algo', description: expect.any(String) });
    });
  });
});

test('the brief data brings its days, their engine hours and the fuel loss', async () => {
  store.dispatch(slice.updateVehicleBriefDataDateRange({ start, end }));
  const brief = await settled(slice.getVehicleBriefData({ vId: vid }), () => details()?.vehicleBriefData);
  const days = brief?.data?.reports;
  expect(days?.[0]?.time).toBe(start);
  expect(brief?.realTimePipelineData?.reports).toEqual(days);
  expect(brief?.healthChartData).toHaveLength(days?.length ?? 0);
  expect(details()?.vehicleEngineHourValue.value).toBeCloseTo(sum(days?.map((day) => day.engine_hours)));
  await waitFor(() => expect(details()?.vehicleFuelLoss).toMatchObject({ loading: false, errorMessage: '' }));
});

test('the small requests about a vehicle are answered', async () => {
  const about = { vId: vid, ...period };
  const answers = await Promise.all([
    settled(
      slice.getVehicleBriefDailyReport({ vId: vid, start, end }),
      () => details()?.updateVehicleBriefDailyReport,
    ),
    settled(slice.getVehicleEngineHourValue(about), () => details()?.vehicleEngineHourValue),
    settled(
      slice.getVehicleAlgoLogsCount({ ...about, algoName: 'ect' }),
      () => details()?.updateVehicleHealthAlgoLogsCount,
    ),
    settled(
      slice.getVehicleCurrentAddress({ lat: 18.5, lng: 73.8 }),
      () => details()?.updateVehicleCurrentAddress,
    ),
    settled(
      slice.getVehicleDTCHistoryList({ vehicleId: vid, codeString: '110-0@0' }),
      () => details()?.updateVehicleDTCHistoryList,
    ),
    settled(
      slice.getVehicleMileageWithLSTFactors({ ...about, format: 'monthly', specId: '1' }),
      () => details()?.updateVehiceMileageWithLSTFactors.monthly,
    ),
    settled(
      slice.getNearbyVIdsForNearbyVehicleListSpecs({ vid, psize: 60 }),
      () => details()?.nearByVehicles,
    ),
  ]);
  expect(answers.map((answer) => answer?.errorMessage)).toEqual(answers.map(() => null));
  const { list = [], hashedVehicles } = details()?.nearByVehicles ?? {};
  expect(list).not.toContain(vid);
  expect(hashedVehicles?.[list[0] ?? '']).toHaveProperty('specs.model');
});

describe('data sources', () => {
  const getData = (key: string, params = {}) => getDataSource(key)?.getData({ ...period, ...params });
  const BOTH = { specId: '700000000000000001', specIds: ['700000000000000002'] };

  test.each([
    ['Vehicle/getHealthWiseCount', 'critical'],
    ['Vehicle/getStatesCount', 'count'],
    ['Dtc/mostFrequentDtcs', 'codeString'],
    ['Dtc/oldestActiveDtcLogs', 'midDescription'],
    ['Dtc/latestActiveDtcLogs', 'key'],
    ['Dtc/systemSubsystemWithDtcs', 'label'],
  ])('%s gives rows with %s', async (key, field) => {
    expect(await getData(key, { widgetFormatted: true, ...BOTH })).toHaveProperty([0, field]);
  });

  test.each(['ServiceReminders/getServiceReminders', 'Vehicle/getVehicleList'])(
    'a widget shows a page of %s',
    async (key) => {
      const widget = () => store.getState().widgets?.[key];
      store.dispatch(widgets.initializeWidget({ dataSource: key }, key));
      store.dispatch(widgets.getData({ pnum: 2, psize: 3 }, key));
      await waitFor(() => expect(widget()?.fetchingData).toBe(false), { timeout: 10_000 });
      expect(widget()).toMatchObject({ data: [{}, {}, {}], paging: { pnum: 2 } });
    },
  );

  describe('that export', () => {
    // Node has no blobs to download into.
    let interceptor: number;
    beforeAll(() => {
      interceptor = axios.interceptors.request.use((request) => ({
        ...request,
        responseType: 'arraybuffer',
      }));
    });
    afterAll(() => axios.interceptors.request.eject(interceptor));
    beforeEach(() => jest.mocked(saveFile).mockClear());

    test.each([
      ['Dtc/exportMostFrequentDtcs', 'most-frequent-dtcs'],
      ['Dtc/exportDtcsWithDtcInfo', 'dtcsWithInfo'],
      ['Dtc/exportOldestActiveDtcLogs', 'oldest-active-dtcs'],
      ['Dtc/exportLatestActiveDtcLogs', 'latest-active-dtcs'],
      ['ServiceReminders/exportServiceReminders', 'service-reminders'],
      ['Vehicle/exportVehicleList', 'sheet'],
    ])('%s saves a workbook as %s', async (key, name) => {
      expect(await getData(key)).toBe(true);
      const [fileName, bytes] = jest.mocked(saveFile).mock.calls[0] ?? [];
      expect(fileName).toMatch(new RegExp(`^${name}-\\d+\\.xlsx$`));
      expect(String(bytes)).toMatch(/^PK/);
    });

    test('an expired session is not saved as a workbook', async () => {
      await expect(getData('Vehicle/exportVehicleList', { token: 'expired' })).rejects.toMatchObject({
        status: { code: 12000 },
      });
      expect(saveFile).not.toHaveBeenCalled();
    });
  });
});
