import { createContext, type ReactNode, useContext, useState } from 'react';
import type { DateRangeValue } from '@/ui/datePicker/datePickerOptions';
import { getLastSevenDays } from '../periods';

/** Fixed for the app's run. */
const DEFAULT_TIME: DateRangeValue = { ...getLastSevenDays(Date.now()), timeString: 'Last 7 days' };

const AMContext = createContext<{ time: DateRangeValue; setTime: (time: DateRangeValue) => void } | null>(
  null,
);

/** Holds the period that the overview's widgets follow. */
export function AMContextProvider({ children }: { children: ReactNode }) {
  const [time, setTime] = useState(DEFAULT_TIME);
  return <AMContext value={{ time, setTime }}>{children}</AMContext>;
}

export const useAMContext = () => useContext(AMContext);
