import { format } from 'date-fns';
import { enUS } from 'date-fns/locale/en-US';

export const DATE_TIME_LONG = 'MMM do yyyy, HH:mm:ss';

/** In English whatever the app's language, since these texts are read back. */
export const formatDate = (date: Date | number, pattern = 'dd MMM, h:mm a') =>
  format(date, pattern, { locale: enUS });
