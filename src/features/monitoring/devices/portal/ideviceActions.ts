import { flatAction } from '@/core/store/flatAction';
import type { UpgradeLogOptions } from '../types';

export const getIdeviceUpgradeLogs = flatAction(
  'idevice/GET_IDEVICE_UPGRADE_LOGS',
  (imei: string, options?: UpgradeLogOptions) => ({ imei, options }),
);

export const getIdeviceUpgradeLogsFailed = flatAction(
  'idevice/GET_IDEVICE_UPGRADE_LOGS_FAILED',
  (errorMsg: string) => ({
    errorMsg,
  }),
);
