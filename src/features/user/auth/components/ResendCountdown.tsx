import { Trans } from '@/i18n';
import { Typography } from '@/ui/text/Typography';

/** How long it takes until another code can be asked for. */
export function ResendCountdown({ secondsLeft }: { secondsLeft: number }) {
  return (
    <Typography size={15} color="muted_text" style={{ textAlign: 'center' }}>
      <Trans
        i18nKey="resendOtpNumber"
        values={{ secondsDuration: secondsLeft }}
        components={[<Typography key="seconds" semiBold size={15} color="text" />]}
      />
    </Typography>
  );
}
