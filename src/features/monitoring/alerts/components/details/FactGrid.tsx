import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Fact } from '@/features/monitoring/alerts/details/types';
import { FuelTextWithBullet } from '@/ui/controls/FuelTextWithBullet';
import { LabeledInfo } from '@/ui/text/LabeledInfo';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** Figures in rows that wrap; the children follow as further ones. */
export function FactGrid({ facts, children }: { facts: readonly Fact[]; children?: ReactNode }) {
  const { colors } = useAppTheme();
  if (facts.length === 0 && !children) return null;
  return (
    <View style={styles.grid}>
      {facts.map(({ label, value, tooltip, color, bullet }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an alert may tell the same figure twice
        <View key={place} style={[styles.cell, bullet && styles.bulleted]}>
          {bullet ? (
            <FuelTextWithBullet title={label} color={colors[bullet]} text={value} />
          ) : (
            <LabeledInfo
              label={label}
              value={value}
              tooltiptext={tooltip}
              valueStyle={color && { color: colors[color] }}
            />
          )}
        </View>
      ))}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 14 },
  cell: { minWidth: '33.3%' },
  // Takes back that text's own margin, so that it lines up with its neighbours.
  bulleted: { marginVertical: -5 },
});
