/*
 * Heads the incidents section from the store's `vehicle.incidents`, whose state is checked in a
 * fixed order: loading, error, empty list, then the title card. Loading therefore hides an earlier
 * error or list, and a state that isn't there yet reads as no incidents. Only the error branch
 * offers `onTryAgain`.
 */
import { StyleSheet } from 'react-native';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { Title } from '@/ui/controls/Title';
import { FailureLine } from '@/ui/emptyState/FailureLine';
import { Typography } from '@/ui/text/Typography';
import { LoadingCard, SheetCard } from './SheetCard';

/** The top of the card that the incidents' rows go on with, or what stands in its place while there are none. */
export function IncidentsHeading({ onTryAgain }: { onTryAgain: () => void }) {
  const incidents = useStateAtPath('vehicle.incidents');
  if (incidents?.loading) return <LoadingCard height={150} />;
  if (incidents?.error) {
    return (
      <SheetCard>
        <Title translatable>incidents</Title>
        <FailureLine onTryAgain={onTryAgain} />
      </SheetCard>
    );
  }
  if (!incidents?.list?.length) {
    return (
      <Typography translatable capitalize color="muted_text" style={styles.none}>
        no incidents
      </Typography>
    );
  }
  return (
    <SheetCard style={styles.top}>
      <Title translatable>incidents</Title>
    </SheetCard>
  );
}

/**
 * `top` drops the lower padding and rounding, so that rows drawn straight below look like the same
 * card.
 */
const styles = StyleSheet.create({
  none: { marginVertical: 30, textAlign: 'center' },
  top: { paddingBottom: 0, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
});
