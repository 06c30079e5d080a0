import { getFrpChecks } from '@/features/monitoring/health/advice';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { capitalize } from '@/ui/text/textCase';

export function FRPRecommendedAction({ frpType }: { frpType?: string | null }) {
  const { t } = useTranslation();
  return (
    <>
      <Typography translatable capitalize>
        Please check for the following:
      </Typography>
      {getFrpChecks(frpType).map((check, place) => (
        <Typography key={check}>{`${place + 1}. ${capitalize(t(check))}`}</Typography>
      ))}
    </>
  );
}
