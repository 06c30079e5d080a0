/*
 * Makes the download functions for fault codes and service reminders from one factory.
 * exportSource fixes the file name and the request once; the function it returns builds the URL
 * from the parameters of each call and passes it to downloadFile. Several requests share their key
 * lists with the sources that read the same data as rows, so a change to such a list affects both.
 */
import { getConfig } from '@/core/config/configStore';
import { downloadFile } from '@/core/http/downloadFile';
import { getAtPath } from '@/core/store/path';
import { ACTIVE_LOG_KEYS, OLDEST_LOG_KEYS, SYSTEM_KEYS } from './faultCodes';
import {
  ACCOUNTS,
  GRACE_PERIOD,
  GROUP,
  key,
  LIMIT,
  periodPath,
  SECONDARY,
  SEVERITY,
  type SourceRequest,
  SPEC_FILTERS,
  SPECS,
  urlOf,
  WITH_ACCESS,
  written,
  ZONES,
} from './queryKeys';
import { REMINDER_KEYS } from './serviceReminders';
import type { DataSourceParams } from './types';

/** These exports always go to the session's own back end and account. */
const exportSource = (fileName: string, request: SourceRequest) => async (params: DataSourceParams) => {
  // Called without the parameters, so that their `baseUrl` and account have no effect here. They
  // are consulted only for a token, when the session has none.
  const config = getConfig();
  return downloadFile(urlOf(request, params, config), {
    token: config.token || getConfig(params).token,
    accountId: config.accountId,
    fileName,
  });
};

export const exportMostFrequentDtcsAPI = exportSource('most-frequent-dtcs', {
  // periodPath throws without a start or end time, which rejects the promise before any download
  // begins. Further down, `ignored_mid` and `man` are read from the configuration, not from the
  // parameters.
  path: (params) => `aggregation/most_frequent_dtcs/${periodPath(params)}/export?`,
  keys: [
    ...SPECS,
    WITH_ACCESS,
    SECONDARY,
    GROUP,
    (_, { accountConfig }) =>
      written('ignored_mid', getAtPath(accountConfig, 'ui_config.ui_config_all.ignored_mid')),
    (_, { account }) => written('man', getAtPath(account, 'manufacturer')),
    LIMIT,
    SEVERITY,
    ZONES,
    ...SPEC_FILTERS,
    ACCOUNTS,
  ],
});

export const exportDtcsWithDtcInfoAPI = exportSource('dtcsWithInfo', {
  // The path sets the flag itself, so it is sent even when `readFromSecondary` is false and
  // SECONDARY writes nothing.
  path: (params) =>
    `aggregation/active_dtcs_by_dtcinfo/${periodPath(params)}/export?__read_from_secondary=true`,
  keys: [...SYSTEM_KEYS, ...SPEC_FILTERS],
});

// The group goes as "grp" here and as "groups" in the list.
export const exportServiceRemindersAPI = exportSource('service-reminders', {
  // `health` is sent under two names, as code_severity by SEVERITY and as health.
  path: () => 'reminder/listServiceReminder/export?',
  keys: [...REMINDER_KEYS, WITH_ACCESS, GROUP, SEVERITY, key('health'), ZONES, ...SPEC_FILTERS, ACCOUNTS],
});

export const exportOldestActiveDtcLogsAPI = exportSource('oldest-active-dtcs', {
  path: () => 'livedtclogs/oldest_active/export?',
  keys: OLDEST_LOG_KEYS,
});

export const exportLatestActiveDtcLogsAPI = exportSource('latest-active-dtcs', {
  path: () => 'livedtclogs/latest_active/export?',
  keys: [...ACTIVE_LOG_KEYS, ACCOUNTS, GRACE_PERIOD, SEVERITY, ZONES, ...SPEC_FILTERS],
});
