/*
 * Draws a row of equally wide buttons, each an icon above a label, from the list that the caller
 * passes in. It keeps no state: a press goes straight to the entry's own `onPress`. The label
 * serves as React key, as the name for screen readers and as the visible text, so the labels
 * within one row must differ.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

export interface BottomAction {
  /** A translation key, or its translation. */
  label: string;
  /**
   * Typed by the icon set's glyph map, so a misspelt name fails to compile.
   */
  icon: keyof typeof MaterialCommunityIcons.glyphMap;
  onPress: () => void;
}

/** What can be done with the thing on a details screen, in one row under it. */
export function BottomActions({ actions }: { actions: readonly BottomAction[] }) {
  const { t } = useTranslation();
  const styles = useStyles();
  // An empty list would otherwise still draw the row's top border. The check stands below the
  // hooks because React needs them called in the same order on every render.
  if (actions.length === 0) return null;
  return (
    <View style={styles.row}>
      {actions.map(({ label, icon, onPress }) => (
        <TouchableRipple
          key={label}
          accessibilityRole="button"
          accessibilityLabel={t(label)}
          onPress={onPress}
          style={styles.cell}
        >
          <View style={styles.content}>
            <MaterialCommunityIcons name={icon} size={22} style={styles.icon} />
            <Typography translatable toUpper semiBold size={12} color="primary" style={styles.label}>
              {label}
            </Typography>
          </View>
        </TouchableRipple>
      ))}
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  row: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.border,
    backgroundColor: colors.background,
  },
  cell: { flex: 1 },
  content: { alignItems: 'center', gap: 2, paddingVertical: 9, paddingHorizontal: 4 },
  icon: { color: colors.primary },
  label: { textAlign: 'center', letterSpacing: 0.5 },
}));
