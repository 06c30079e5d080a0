/*
 * Keeps the device list and a page of upgrade logs in the store. A list request only sets flags;
 * its answer comes with a success or failure action, whose fields lie on the action itself, not
 * under `payload`. The cases written out here return just the fields they change, and
 * `portalCases` adds more for the same state.
 */
import { caseReducer, casesOf } from '@/core/store/caseReducer';
import { flatAction } from '@/core/store/flatAction';
import type { Idevice, IdeviceListOptions } from '../api/getIdeviceList';
import { NO_PAGE, portalCases } from '../portal/ideviceCases';
import type { UpgradeLogsAnswer } from '../portal/upgradesRequests';
import type { Fields } from '../types';

interface UpgradeLogs {
  loading: boolean;
  loaded: boolean;
  logs: Fields[];
  pnum: number;
  psize: number;
  total: number;
  isLastPage: boolean;
  error: string;
}

export interface IdeviceState {
  /** The last page only, while `list` has the ids of all pages. */
  hashedIdevice: Record<string, Idevice>;
  list: string[];
  loading?: boolean;
  loaded?: boolean;
  error?: unknown;
  ideviceUpgradeLogs: UpgradeLogs;
}

/**
 * `result` has the page's ids in order, `entities` the records by id. If `entities.idevices` is
 * absent, the reducer stores an empty record.
 */
interface NormalisedDevices {
  result: { idevices: string[] };
  entities: { idevices?: Record<string, Idevice> };
}

export const getIdeviceList = flatAction('idevice/GET_IDEVICE_LIST', (options?: IdeviceListOptions) => ({
  options,
}));
export const getIdeviceListSuccess = flatAction(
  'idevice/GET_IDEVICE_LIST_SUCCESS',
  (idevices: NormalisedDevices) => ({
    idevices,
  }),
);
export const getIdeviceListFailed = flatAction('idevice/GET_IDEVICE_LIST_FAILED', (error: unknown) => ({
  error,
}));
export const getIdeviceUpgradeLogsSuccess = flatAction(
  'idevice/GET_IDEVICE_UPGRADE_LOGS_SUCCESS',
  (result: UpgradeLogsAnswer) => ({ result }),
);
const initialState: IdeviceState = {
  hashedIdevice: {},
  list: [],
  ideviceUpgradeLogs: { ...NO_PAGE, pnum: 1, psize: 25, error: '' },
};

const on = casesOf<IdeviceState>();

/**
 * A list answer adds its ids behind the known ones, repeats included, but replaces the records:
 * after the pages [a, b] and [c], `list` is [a, b, c] and `hashedIdevice` has c alone. The upgrade
 * logs are nested, so their case spreads the old object to keep `pnum`, `psize` and `error`. An
 * answer without `paging` counts as the last page, with a total of 0.
 */
export const ideviceReducer = caseReducer(initialState, [
  on(getIdeviceList, () => ({ loading: true, loaded: false, error: null })),
  on(getIdeviceListSuccess, ({ list }, { idevices: { result, entities } }) => ({
    hashedIdevice: entities.idevices ?? {},
    list: [...list, ...result.idevices],
    loading: false,
    loaded: true,
    error: null,
  })),
  on(getIdeviceListFailed, (_, { error }) => ({ loading: false, loaded: false, error })),
  on(getIdeviceUpgradeLogsSuccess, ({ ideviceUpgradeLogs: old }, { result: { result, paging } }) => ({
    ideviceUpgradeLogs: {
      ...old,
      loading: false,
      loaded: true,
      logs: result ?? [],
      isLastPage: paging?.isLastPage ?? true,
      total: paging?.total ?? 0,
    },
  })),
  ...portalCases,
]);
