import type { AlertLog, AlgorithmResult } from '@/core/records/alert';
import { readSeverity } from '@/core/records/readSeverity';
import type { HealthAlgorithm } from '@/core/records/vehicle';
import { getAlertEntityId } from '@/features/data/entity/getAlertEntityId';
import { getHealthSeverity, getStatusOfWord } from './severity';
import type { HealthDetailsParams } from './types';

/** A health result as its details show it, wherever it came from. */
export interface Finding {
  /** The algorithm's key. */
  name?: string | null;
  health_status?: number;
  /** The status as a word. */
  severity?: string;
  message?: string | null;
  symptoms?: readonly string[] | null;
  causes?: readonly string[] | null;
  frpType?: string | null;
  plate?: string | null;
  time?: number | string | null;
}

export function readResult(result?: AlgorithmResult, fallbackWord?: unknown): Finding {
  const { alert, alert_msg, symptoms, causes } = result ?? {};
  const health_status = readSeverity(result?.health_status);
  const severity =
    getHealthSeverity(health_status) || (typeof fallbackWord === 'string' ? fallbackWord : undefined);
  return { health_status, severity, message: alert || alert_msg, symptoms, causes };
}

function getRouteResult({ ect, bat, aid, frp, dpf }: HealthDetailsParams): HealthAlgorithm | undefined {
  return ect ?? bat ?? aid ?? frp ?? (dpf === true ? {} : dpf);
}

/** From the first source that applies; `pushed` is the data of the notification that the route names. */
export function readFinding(params: HealthDetailsParams, pushed?: AlertLog): Finding | undefined {
  const { dataFromNotification: listed, algo_name: name } = params;
  const result = getRouteResult(params);

  const notified = pushed?.alerts_meta ? pushed : listed;
  if (notified) {
    const { alerts_meta, severity, vehicle: plate, timestamp: time } = notified;
    return { ...readResult(alerts_meta?.[0], severity), name: alerts_meta?.[0]?.name, plate, time };
  }
  if (result) {
    const { algos, severity, time } = result;
    return { ...readResult(algos, severity), name, time, frpType: algos?.values?.frp_type };
  }
  if (params.dataFromLinking) {
    const { severity, alerts: message, plate, time } = params;
    return { name, health_status: getStatusOfWord(severity), severity, message, plate, time };
  }
  return undefined;
}

/** The vehicle that the opener means, which need not be the one in focus. */
export const getNamedVehicleId = (params: HealthDetailsParams, pushed?: AlertLog) =>
  params.vehicleId || (params.dataFromNotification ?? pushed)?.vehicle_id;

/** `liveTime` is that of the vehicle's own result, which stands in where the opener tells none. */
export function getFindingEntityId(
  params: HealthDetailsParams,
  pushed?: AlertLog,
  liveTime?: Finding['time'],
): string | undefined {
  const data = params.dataFromNotification ?? pushed;
  const time = data?.timestamp || getRouteResult(params)?.time || liveTime;
  return (
    params.entityId ||
    getAlertEntityId(
      getNamedVehicleId(params, pushed),
      params.dataFromNotification?.alert_type || 'algo_output',
      time,
    )
  );
}
