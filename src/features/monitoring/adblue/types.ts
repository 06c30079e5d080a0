import type { ResponseEnvelope } from '@/core/http/envelope';
import type { TankEvent } from '@/features/monitoring/fuel/types';

interface AdBlueSample {
  t?: number | string;
  /** Metres; engine hours on accounts of construction equipment. The same goes for the events. */
  odo?: number;
  /** Litres. */
  l?: number;
}

export type AdBlueInfo = ResponseEnvelope<{ levels?: AdBlueSample[]; alerts?: { logs?: TankEvent[] } }>;
