import type { ResponseEnvelope } from '@/core/http/envelope';
import type { AlertLog } from '@/core/records/alert';
import type { Reading } from '@/core/units/convert';

/** Where on its way a vehicle was. */
export interface Mileage {
  /** Metres by GPS. */
  odo?: number | null;
  end_odo?: number | null;
  engine_hours?: Reading;
}

export interface FuelSample extends Mileage {
  time?: number | string;
  /** Litres. */
  fuel_level?: Reading;
}

/** A filling, a loss or a fault of the sensor, in the fuel tank or in that of AdBlue. */
export interface TankEvent extends AlertLog, Mileage {
  id: string;
  timestamp?: number;
  /** Litres in the tank afterwards. */
  end_level?: Reading;
  /** Kilograms a litre. */
  density?: number | null;
  /** Kilometres by the engine's controller. */
  vehicle_odo?: { value?: Reading } | null;
  ignore?: boolean;
  verified?: boolean;
  is_verified?: boolean;
}

export interface FuelInfo extends ResponseEnvelope<readonly (FuelSample | null)[]> {
  fuel_alerts?: TankEvent[];
}

/** What a tank's tab asks for. The period is the stored one. */
export interface TankRequest {
  vehicleId: string;
  /** With the events that were ignored. */
  isIgnored?: boolean;
  accountId?: string;
}
