/*
 * Keeps the vehicle reports and how far each fetch has come. A request marks its report as under
 * way, and the success or failure that follows ends that. The hub, stoppage and odometer reports
 * are paged: a request for page 1 empties the rows, and each answer is appended to those of its
 * account. The request must therefore come before its answer, or a new first page lands behind the
 * old rows.
 */
import type { PagedReport, ReportPage } from '@/features/data/vehicle/types/reports';
import * as actions from '../actions/reports';
import { on, within } from './on';

const onUtilization = within('vehicleUtilization');
const onMileage = within('mileageReport');
const onHubToHub = within('hubReport');
const onOdometer = within('odoReport');
const onStoppages = within('hubStoppageReport');

/**
 * Rows go only when pnum is exactly 1. A request for page 3, or one without options, keeps them in
 * place while it loads.
 */
const requested = (_: unknown, { options }: { options?: { pnum?: number } }) => ({
  loading: true,
  hasFailed: false,
  ...(options?.pnum === 1 && { data: {} }),
});
/**
 * Names neither rows nor paging, so both stay as held. A later success doesn't lower hasFailed
 * either; the next request does.
 */
const failed = () => ({ loading: false, hasFailed: true });

/** Of the page's account only. */
const withPage = <Row>({ data }: PagedReport<Row>, { result, accountId, paging }: ReportPage<Row>) => ({
  data: { [accountId]: [...(data?.[accountId] ?? []), ...(Array.isArray(result) ? result : [])] },
  loading: false,
  paging,
});

export const reportCases = [
  onUtilization(actions.getVehicleUtilization, () => ({ fetching: true, fetched: false, error: null })),
  onUtilization(actions.getVehicleUtilizationSuccess, (_, { data }) => ({
    fetching: false,
    fetched: true,
    data,
  })),
  onUtilization(actions.getVehicleUtilizationFailure, (_, { error }) => ({
    fetching: false,
    fetched: false,
    data: {},
    error,
  })),

  onMileage(actions.getVehicleMileageReport, () => ({ loading: true, error: null })),
  onMileage(actions.getVehicleMileageReportSuccess, (_, { result }) => ({
    data: { [result.vehicleId]: { output: result.result?.output } },
    loading: false,
    error: null,
  })),
  onMileage(actions.getVehicleMileageReportFailed, (_, { error }) => ({ loading: false, error })),

  onHubToHub(actions.getVehicleHubReport, requested),
  onHubToHub(actions.getVehicleHubReportSuccess, (held, { result }) => withPage(held, result)),
  onHubToHub(actions.getVehicleHubReportFailed, failed),

  onStoppages(actions.getHubStoppageReport, requested),
  onStoppages(actions.getHubStoppageReportSuccess, (held, { result }) => withPage(held, result)),
  onStoppages(actions.getHubStoppageReportFailed, failed),

  onOdometer(actions.getOdoReport, requested),
  onOdometer(actions.getOdoReportSuccess, (held, { result, accountId, paging }) => {
    const report = withPage(held, { result: result?.reports, accountId, paging });
    // The held accounts are laid underneath, since withPage returns one alone: a: [1], b: [2] and
    // a page of b with row 3 give a: [1], b: [2, 3].
    return { ...report, data: { ...held.data, ...report.data } };
  }),
  // A later page that fails leaves the rows before it.
  onOdometer(actions.getOdoReportFailed, ({ data }, { accountId }) =>
    data?.[accountId]?.length ? failed() : { ...failed(), data: { [accountId]: [] }, paging: {} },
  ),

  on(actions.setVehicleExportReportLoader, (state) => ({
    vehicleExportReportLoader: !state.vehicleExportReportLoader,
  })),
];
