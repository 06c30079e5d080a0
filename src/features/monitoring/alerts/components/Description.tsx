/*
 * Renders the sentence that describeAlert builds, with plain pieces as they are and highlighted
 * ones in bold and colour.
 */
import type { AlertLog } from '@/core/records/alert';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { describeAlert } from '../describeAlert';
import { useQuantities } from '../hooks/useQuantities';

/** A notification's alert in one sentence, with its figures standing out. */
export function Description({ data }: { data: AlertLog }) {
  const { t } = useTranslation();
  // The hooks run ahead of the early return below, so their order stays the same when an alert has
  // no sentence.
  const sentence = describeAlert(data, { t, ...useQuantities() });
  if (!sentence) return null;
  return (
    <Typography numberOfLines={sentence.lines}>
      {sentence.pieces.map((piece) =>
        typeof piece === 'string' ? (
          piece
        ) : (
          <Typography key={piece.text} bold color={piece.color}>
            {piece.text}
          </Typography>
        ),
      )}
    </Typography>
  );
}
