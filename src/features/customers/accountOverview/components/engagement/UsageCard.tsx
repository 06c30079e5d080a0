/*
 * Lets the reader swipe between the most used features and the most used pages. Both widgets share
 * one filters object made from the overview's time, so they answer for the same selection. The
 * card is given no title, because the widgets bring theirs.
 */
import { StyleSheet } from 'react-native';
import { useAMContext } from '@/features/customers/accountOverview/hooks/useAMContext';
import { useOverviewFilters } from '@/features/customers/accountOverview/hooks/useOverviewFilters';
import {
  mostUsedFeaturesConfig,
  mostUsedPagesConfig,
} from '@/features/customers/accountOverview/queries/engagement';
import { Widget } from '@/features/shared/widgets/components/Widget';
import { Swiper } from '@/ui/charts/Swiper';
import { OverviewCard } from '../OverviewCard';

/** What the account's users open most. */
export function UsageCard() {
  const filters = useOverviewFilters(useAMContext()?.time);
  return (
    <OverviewCard testID="usage" style={styles.card}>
      <Swiper height={350}>
        <Widget config={mostUsedFeaturesConfig} filters={filters} />
        <Widget config={mostUsedPagesConfig} filters={filters} />
      </Swiper>
    </OverviewCard>
  );
}

// A widget's title brings its own margin.
const styles = StyleSheet.create({ card: { padding: 2 } });
