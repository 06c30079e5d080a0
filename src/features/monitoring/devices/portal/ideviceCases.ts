import { casesOf } from '@/core/store/caseReducer';
import type { IdeviceState } from '../state/idevice';
import { getIdeviceUpgradeLogs, getIdeviceUpgradeLogsFailed } from './ideviceActions';

const on = casesOf<IdeviceState>();

export const NO_PAGE = { loading: false, loaded: false, logs: [], total: 0, isLastPage: true };

export const portalCases = [
  on(getIdeviceUpgradeLogs, ({ ideviceUpgradeLogs: old }, { options }) => ({
    ideviceUpgradeLogs: {
      ...old,
      loading: true,
      loaded: false,
      logs: [],
      pnum: options?.pnum ?? old.pnum,
      psize: options?.psize ?? old.psize,
    },
  })),
  on(getIdeviceUpgradeLogsFailed, ({ ideviceUpgradeLogs: old }, { errorMsg }) => ({
    ideviceUpgradeLogs: { ...old, ...NO_PAGE, error: errorMsg },
  })),
];
