import { type Fault, faultsAt } from './faults';
import { fixRecordOf, rounded } from './fixRecord';
import { checkUpAt } from './health';
import { healthRecordsOf } from './healthRecord';
import type { Report } from './reports';
import { stateAt } from './states';
import type { Vehicle } from './vehicles';

function energyOf({ spec, fuelTank, adblueTank }: Vehicle, { fuel, adblue, time }: Report) {
  const { capacity } = fuelTank;
  const drive =
    spec.fuel.type === 'ev'
      ? { is_electric_vehicle: true, soc: { val: rounded((fuel / capacity) * 100, 0), t: time } }
      : {
          fuel_enabled: true,
          fuel_info: { amount: rounded(fuel), last_update: time },
          fuel_config: { capacity },
        };
  if (!adblueTank) return drive;
  const per = rounded((adblue / adblueTank.capacity) * 100, 0);
  return { ...drive, is_adblue: true, ad_blue: { lvl: rounded(adblue), per, t: time } };
}

const faultRecordOf = ({ info, raised, cleared }: Fault, time: number) => ({
  code: info.code,
  fmi: info.fmi,
  mid: info.dtc_mid,
  is_sid: false,
  status: time < cleared ? 1 : 0,
  t: raised,
});

/** A vehicle at a moment, in the form in which the back end lists it. */
export function vehicleRecordOf(vehicle: Vehicle, time: number) {
  const { id, plate, owner, spec } = vehicle;
  const { status, since, report } = stateAt(vehicle, time);
  const fix = fixRecordOf(report);
  const faults = faultsAt(vehicle, report.time);
  const checkUp = checkUpAt(vehicle, report.time);
  const severities = [
    ...faults.filter(({ cleared }) => time < cleared).map(({ info }) => info.severity_level),
    ...(checkUp?.findings ?? []).map(({ severity }) => severity),
  ];
  return {
    id,
    v_id: id,
    tag: plate,
    plate,
    account_id: owner.id,
    account_name: owner.display_name,
    spec_id: spec.id,
    vehicle_type: spec.vehicle_type,
    status,
    status_object: { state: status, last_update: since },
    last_state: fix,
    location: [fix.loc.lng, fix.loc.lat],
    connection_status: {
      info_string: status === 'OUT_OF_NETWORK' || status === 'OFFLINE' ? 'Disconnected' : 'Connected',
    },
    odom: { vehicle_odo_km: rounded(report.odometer, 1) },
    obd_odo: { odometer: rounded(report.odometer, 1) },
    engine_hours: rounded(report.engineHours, 1),
    ...energyOf(vehicle, report),
    is_obd: true,
    dtc_protocol: spec.dtc_protocol,
    dtcs_new: faults.map((fault) => faultRecordOf(fault, time)),
    health_algos: checkUp && healthRecordsOf(checkUp),
    health_info: { score: Math.max(0, ...severities) },
  };
}
