import { useState } from 'react';
import type { Period } from '../types';

/** The period of both of the screen's lists. It begins as the report's, and changes nothing there. */
export function useVehicleDailyDetailsTime(opened: Period) {
  const [chosen, setChosen] = useState<{ opened: Period; time: Period }>();
  return {
    // A screen that is opened anew while it stands takes the opener's period again.
    time: chosen?.opened === opened ? chosen.time : opened,
    setTime: (time: Period) => setChosen({ opened, time }),
  };
}
