import type { AlertLog } from '@/core/records/alert';
import type { Reading } from '@/core/units/convert';

/** An alert of the type "ev_charged". Its `amount` is the percentage gained, its `duration` milliseconds. */
export interface ChargingSession extends AlertLog {
  start_time?: Reading;
  end_time?: Reading;
  start_soc?: Reading;
  end_soc?: Reading;
  charger_side_kwh_consump?: Reading;
  /** Kilometres, unlike that of fuel events. */
  end_odo?: Reading;
}
