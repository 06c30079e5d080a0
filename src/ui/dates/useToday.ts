import { startOfToday } from 'date-fns';
import { useNow } from './useNow';

const readToday = () => startOfToday().getTime();

/** The first moment of the day. It changes at midnight: an app stays open over night. */
export const useToday = () => useNow(readToday);
