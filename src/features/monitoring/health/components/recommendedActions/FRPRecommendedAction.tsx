/*
 * Numbers the checks that getFrpChecks gives for a type, below a fixed translated sentence.
 */
import { getFrpChecks } from '@/features/monitoring/health/advice';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { withOneCapital } from '@/ui/text/textCase';

/**
 * Each check serves as its own React key, so the checks for one type must differ.
 */
export function FRPRecommendedAction({ frpType }: { frpType?: string | null }) {
  const { t } = useTranslation();
  return (
    <>
      <Typography translatable capitalize>
        Please check for the following:
      </Typography>
      {getFrpChecks(frpType).map((check, place) => (
        <Typography key={check}>{`${place + 1}. ${withOneCapital(t(check))}`}</Typography>
      ))}
    </>
  );
}
