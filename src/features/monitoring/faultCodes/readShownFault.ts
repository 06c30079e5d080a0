import { capitalize, toTitleCase } from '@/core/format/text';
import { readSeverity } from '@/core/records/readSeverity';
import { getAlertEntityId } from '@/features/data/entity/getAlertEntityId';
import type { PushNotificationRecord } from '@/features/monitoring/alerts/types';
import { splitFault } from './codeStrings';
import type { DtcInfoRecord, FaultCodeDetailsParams, ListedFault } from './types';

const asText = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** A row knows at least which code it is. */
const describeRow = (row: ListedFault): DtcInfoRecord => ({
  ...splitFault(row),
  dtc_mid: row.dtc_mid,
  mid: row.mid,
});

function getModelName(manufacturer?: string | null, model?: string | number | null) {
  return manufacturer && model ? `${toTitleCase(manufacturer.replace('_', ' '))} ${model}` : undefined;
}

/** What the details show of a fault code; nothing where neither the opener nor its notification names one. */
export function readShownFault(params: FaultCodeDetailsParams, notification?: PushNotificationRecord) {
  const data = notification?.notificationData;
  const row = params.code;
  const own = row && describeRow(row);
  const named: DtcInfoRecord | undefined = data?.dtcs?.[0] ?? params.dtcInfo ?? own;
  const vehicleId = data?.vehicle_id || params.vehicleId || undefined;
  if (!named && !data && !vehicleId) return undefined;

  // A description may hold for any FMI and control unit; the row still knows its own.
  const info = {
    ...named,
    fmi: named?.fmi ?? own?.fmi,
    severity_level: readSeverity(named?.severity_level),
  };
  const time = data?.timestamp || params.timestamp;
  const isSidByFmi = Number(asText(info.fmi)?.split('|')[1]) === 1;
  return {
    info,
    isSid: isSidByFmi || (Array.isArray(info.tags) && info.tags.includes('sid')) || row?.is_sid === true,
    mid: info.dtc_mid ?? info.mid ?? own?.dtc_mid ?? own?.mid,
    protocol: row?.protocol,
    vehicleId,
    plate: data?.vehicle_tag || params.vehicle_tag,
    accountName: notification?.account_name || data?.account_name || params.accountName,
    model: getModelName(
      asText(data?.manufacturer) || params.manufacturer,
      data?.vehicle_model || params.vehicle_model,
    ),
    time,
    entityId: getAlertEntityId(vehicleId, 'dtc', time),
  };
}

export type ShownFault = NonNullable<ReturnType<typeof readShownFault>>;

/** A system's id as words: "cooling_system" as "Cooling System". */
export const showSystem = (id?: string) => capitalize(id?.replace(/[_-]/g, ' '), true);
