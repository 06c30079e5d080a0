import { createContext, type ReactNode, useContext, useState } from 'react';
import type { DateRangeValue } from '@/ui/datePicker/datePickerOptions';
import { useToday } from '@/ui/dates/useToday';
import { getLastSevenDays } from '../periods';

const AMContext = createContext<{ time: DateRangeValue; setTime: (time: DateRangeValue) => void } | null>(
  null,
);

/** Holds the period that the overview's widgets follow. Until one is picked, it ends with today. */
export function AMContextProvider({ children }: { children: ReactNode }) {
  const today = useToday();
  const [picked, setTime] = useState<DateRangeValue>();
  const time = picked ?? { ...getLastSevenDays(today), timeString: 'Last 7 days' };
  return <AMContext value={{ time, setTime }}>{children}</AMContext>;
}

export const useAMContext = () => useContext(AMContext);
