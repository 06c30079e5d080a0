/*
 * Lays an icon beside a column of texts, which takes the remaining width so that long advice wraps
 * within the row.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ColorRole } from '@/ui/theme/appTheme';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface IconRowProps {
  /**
   * Only names from the icon set's own glyph map compile.
   */
  icon: keyof typeof MaterialCommunityIcons.glyphMap;
  /**
   * A role, not a colour value: it is looked up in the current theme.
   */
  color?: ColorRole;
  children: ReactNode;
}

export function IconRow({ icon, color = 'text', children }: IconRowProps) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.row}>
      <MaterialCommunityIcons name={icon} size={20} color={colors[color]} />
      <View style={styles.texts}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  texts: { flex: 1, gap: 4 },
});
