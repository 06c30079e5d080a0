import { StyleSheet, View } from 'react-native';
import { isRecord } from '@/core/shared/isRecord';
import type { ImageSource } from '@/features/fleet/vehicleComparison/getImageSource';
import { isFigure } from '@/features/fleet/vehicleComparison/getValueWithUnit';
import {
  type ComparisonItem,
  colorOf,
  iconSizes,
  pieChartList,
} from '@/features/fleet/vehicleComparison/sections';
import { DonutRing } from '@/ui/charts/DonutRing';
import { AppIcon } from '@/ui/icons/AppIcon';
import { useAppTheme } from '@/ui/theme/useAppTheme';

const LARGEST_PIE = 120;
const USUAL_HOLE_PERCENT = 40;

interface Props {
  source: ImageSource | undefined;
  entry: unknown;
  item: Pick<ComparisonItem, 'subSections' | 'pieHoleRadius' | 'iconSizes'>;
}

export function ImageOrPieChartView({ source, entry, item }: Props) {
  const { colors } = useAppTheme();
  if (!source || source === 'column') return null;
  if (!pieChartList.includes(source)) {
    const size = iconSizes[item.iconSizes ?? source] ?? iconSizes.large;
    return <AppIcon name={source} size={size} color={colors.lightBlack} />;
  }

  const slices = (item.subSections ?? []).flatMap((part) => {
    const value = isRecord(entry) ? entry[part.key] : undefined;
    return isFigure(value) && value > 0 ? { value, color: colorOf(part) } : [];
  });
  if (slices.length === 0) return null;
  return (
    <View role="img" aria-label="Chart" style={styles.pie}>
      <DonutRing slices={slices} size={LARGEST_PIE} hole={(item.pieHoleRadius ?? USUAL_HOLE_PERCENT) / 100} />
    </View>
  );
}

const styles = StyleSheet.create({ pie: { width: '100%', maxWidth: LARGEST_PIE, aspectRatio: 1 } });
