import { generateWidgetId } from '../generateWidgetId';
import { formatDtcLog } from './formatDtcLog';
import type { DataSourceParams } from './types';

const SAMPLE_MIDS = ['0', '3', '11', '33', '61'];

/** The back end has no such request. These five rows are made up, for laying out a widget; no screen may show them. */
export async function getLatestFaultCodesAPI({ widgetFormatted }: DataSourceParams) {
  const rows = SAMPLE_MIDS.map((mid, index) => ({
    vehicle_id: `99999999999999990${index}`,
    account_id: '999999999999999999',
    mid,
    type: `9990${index}`,
    is_sid: false,
    manufacturer: 'Sample maker',
    model: 'Sample model',
    emmission_standard: 'Sample standard',
    timestamp: `2020-01-0${index + 1}T12:00:00.000Z`,
    vehicle_tag: `XX00XX000${index}`,
    account_name: 'Sample account',
    description: `Sample fault ${index + 1}`,
  }));
  if (!widgetFormatted) return { status: { code: 200 }, data: rows };
  return rows.map((row) => ({ ...formatDtcLog(row), key: generateWidgetId() }));
}
