/*
 * Shows the idle time as a translated, capitalised title followed by the duration; only the inner
 * text is translated.
 */
import { Typography } from '@/ui/text/Typography';
import { showSeconds } from '../totals';

export const IdleTime = ({ seconds }: { seconds?: number | null }) => (
  <Typography size={13} semiBold>
    <Typography translatable toUpper semiBold color="major">
      idle time
    </Typography>
    {`: ${showSeconds(seconds)}`}
  </Typography>
);
