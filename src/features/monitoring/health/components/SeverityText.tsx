import { StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { getHealthScoreRole } from '@/ui/theme/healthScore';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useIsZeltCustomer } from '../hooks/useIsZeltCustomer';

interface SeverityTextProps {
  /** Picks the colour: grey beyond the scale. */
  health_status?: number;
  /** The word, in any case; an empty one draws nothing. */
  severity?: string;
}

/** How bad something is, on a pill: "MAJOR ISSUE". */
export function SeverityText({ health_status = 0, severity = 'good' }: SeverityTextProps) {
  const { colors } = useAppTheme();
  const isZeltCustomer = useIsZeltCustomer();
  if (!severity) return null;
  const word = severity.toLowerCase();
  const color = getHealthScoreRole(health_status);
  return (
    <View style={[styles.pill, { backgroundColor: hexToRgbA(colors[color], 0.15) }]}>
      <Typography translatable toUpper bold size={14} color={color}>
        {word === 'good' || isZeltCustomer ? word : `${word} issue`}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { alignSelf: 'flex-start', borderRadius: 20, paddingVertical: 5, paddingHorizontal: 10 },
});
