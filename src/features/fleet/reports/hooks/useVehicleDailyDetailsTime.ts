import { useState } from 'react';
import type { Period } from '../types';

/**
 * The period of both lists on the screen. It starts as the report's; picking another one leaves the report as it is.
 */
export function useVehicleDailyDetailsTime(opened: Period) {
  const [chosen, setChosen] = useState<{ opened: Period; time: Period }>();
  return {
    // If the screen is opened again while it is still open, it takes the new opener's period.
    time: chosen?.opened === opened ? chosen.time : opened,
    setTime: (time: Period) => setChosen({ opened, time }),
  };
}
