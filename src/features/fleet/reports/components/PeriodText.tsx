import { getStandardDateFormat } from '@/ui/dates/standardDates';
import { ConfigText } from '@/ui/text/ConfigText';
import type { TypographyProps } from '@/ui/text/Typography';
import type { Period } from '../types';

const NO_BREAK_SPACE = '\u00a0';

/** A period that, where it needs two lines, breaks between its ends and never inside one. */
export function PeriodText({ hasTimes, ...props }: Period & TypographyProps & { hasTimes: boolean }) {
  const pattern = getStandardDateFormat(undefined, hasTimes ? undefined : 'date');
  return (
    <ConfigText.DateRange {...props} dateFormat={pattern.replaceAll(' ', NO_BREAK_SPACE)} numberOfLines={2} />
  );
}
