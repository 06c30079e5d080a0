interface Column {
  title: string;
  /** Name in the rows of the answer. */
  field: string;
  source: string;
  select: Record<string, unknown>;
}

const column = (
  title: string,
  field: string,
  source: string,
  select: Column['select'] = { value: true },
) => ({
  title,
  field,
  source,
  select,
});

const OWNER = [
  column('Plate', 'plate', 'vehicle.plate'),
  column('Account', 'account_name', 'account.display_name'),
];
const VEHICLE_ID = column('Vehicle', 'vehicle_id', 'vehicle.id');

/** What the log holds of alerts of every type. */
const ALERT_COLUMNS = [
  column('Time', 'timestamp', 'timestamp', { value: true, time_format: 'epoch' }),
  column('Type', 'alert_type', 'alert_log.type'),
  column('Alert', 'alert_id', 'alert_log.id'),
  VEHICLE_ID,
  ...OWNER,
];

const AIR_FILTER_COLUMNS = [
  column('Time', 'timestamp', 'log_airclog.timestamp', { value: true, time_format: 'epoch' }),
  VEHICLE_ID,
  ...OWNER,
];

const DATA_MISSING = 'device_obd_data_missing';
/** Troubles of the tracker itself: their logs are summed up by vehicle. */
const DEVICE_TYPES: readonly unknown[] = [
  'device_offline_log',
  'device_fix_issue',
  DATA_MISSING,
  'device_firmware_mismatch',
];

const deviceColumns = (type: string): Column[] => [
  column('Duration', 'duration_in_sec', `${type}.duration`, { sum: true, div: 1000 }),
  VEHICLE_ID,
  column('IMEI', 'imei', 'idevice.imei'),
  column('Model', 'model', 'spec.model'),
  column('Manufacturer', 'manufacturer', 'spec.manufacturer'),
  ...(type === DATA_MISSING
    ? [
        column('Severity', 'severity', `${type}.severity`, { max: true }),
        column('Missing data', 'avg_missing_per', `${type}.missing_per`, { avg: true, round: 2 }),
      ]
    : []),
];

function columnsOf(types: readonly string[]): Column[] {
  if (types.length === 1 && types[0] === 'log_airclog') return AIR_FILTER_COLUMNS;
  const ofDevices = types.filter((type) => DEVICE_TYPES.includes(type)).flatMap(deviceColumns);
  const all = [...(DEVICE_TYPES.includes(types[0]) ? OWNER : ALERT_COLUMNS), ...ofDevices];
  return [...new Map(all.map((entry) => [entry.field, entry])).values()];
}

/** The filters that a query of the alert log needs beside the chosen alert types. */
export function getAlertLogFilters(types: readonly string[], accountId: string | null | undefined) {
  const hasStoppage = types.includes('stoppage');
  const columns = columnsOf(types);
  return {
    // A stoppage that still lasts has no duration to show yet.
    stoppage_going_on: hasStoppage ? false : undefined,
    extraOptions: hasStoppage ? { account_id: accountId, get_nearby_geofences: true } : null,
    orderByQuery: types.includes(DATA_MISSING) ? { avg_missing_per: -1 } : { duration_in_sec: -1 },
    selectionQuery: Object.fromEntries(
      columns.map(({ source, select, field }) => [source, { ...select, as: field }]),
    ),
    columns: columns.map(({ title, field }) => ({ title, field, sortable: true })),
  };
}
