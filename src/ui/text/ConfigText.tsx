import { format, formatDistanceToNow } from 'date-fns';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import i18n from '@/i18n';
import {
  type DateInput,
  type DatePart,
  getDateRangeString,
  getStandardDateFormat,
  toDate,
} from '@/ui/dates/standardDates';
import { Plate } from './Plate';
import { Typography, type TypographyProps } from './Typography';

type TextLook = Omit<TypographyProps, 'children'>;

const FORMATTERS = {
  distance: 'getDistance',
  fuel: 'getFuel',
  mileage: 'getMileage',
  speed: 'getSpeed',
} as const;

interface QuantityProps extends TextLook {
  /** In the back end's unit. */
  children?: unknown;
}

function UnitText({ type, children, ...look }: QuantityProps & { type: keyof typeof FORMATTERS }) {
  // Without a vehicle, the fuel is the one of the account.
  const formatValue = { ...useUnitsWithDecimals(), ...useVehicleFuel({}) }[FORMATTERS[type]];
  const isValue = typeof children === 'number' || typeof children === 'string';
  return <Typography {...look}>{isValue ? formatValue(Number(children)) : ''}</Typography>;
}

interface DateLook extends TextLook {
  /** A pattern in place of the standard one. */
  dateFormat?: string;
  onlyShow?: DatePart;
  showSeconds?: boolean;
}

interface DateProps extends DateLook {
  children?: DateInput;
  /** "about 2 hours ago" in place of the date. */
  formatToNow?: boolean;
  removeSuffixForFormatToNow?: boolean;
}

function DateText({
  children,
  dateFormat,
  onlyShow,
  showSeconds,
  formatToNow,
  removeSuffixForFormatToNow,
  ...look
}: DateProps) {
  const describe = (date: Date) =>
    formatToNow
      ? formatDistanceToNow(date, { addSuffix: !removeSuffixForFormatToNow, locale: i18n.dateWords })
      : format(date, dateFormat ?? getStandardDateFormat(date, onlyShow, { showSeconds }));
  const date = toDate(children);
  return <Typography {...look}>{date ? describe(date) : 'Invalid Date Format'}</Typography>;
}

interface DateRangeProps extends DateLook {
  startTime?: DateInput;
  endTime?: DateInput;
}

function DateRangeText({ startTime, endTime, dateFormat, onlyShow, showSeconds, ...look }: DateRangeProps) {
  const range = getDateRangeString(startTime, endTime, { format: dateFormat, onlyShow, showSeconds });
  return <Typography {...look}>{range}</Typography>;
}

/** Values as the account reads them: `<ConfigText.Speed bold>{kilometresPerHour}</ConfigText.Speed>`. */
export const ConfigText = {
  Distance: (props: QuantityProps) => <UnitText type="distance" {...props} />,
  Fuel: (props: QuantityProps) => <UnitText type="fuel" {...props} />,
  Mileage: (props: QuantityProps) => <UnitText type="mileage" {...props} />,
  Speed: (props: QuantityProps) => <UnitText type="speed" {...props} />,
  Date: DateText,
  DateRange: DateRangeText,
  Plate,
};
