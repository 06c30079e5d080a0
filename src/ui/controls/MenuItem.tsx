import { StyleSheet, View } from 'react-native';
import { ActivityIndicator, Icon, TouchableRipple } from 'react-native-paper';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface MenuItemProps {
  /** Of the material set. */
  icon: string;
  /** A translation key. */
  title: string;
  focused?: boolean;
  /** The row waits for its last press and takes no other. */
  loading?: boolean;
  onPress: () => void;
}

const ICON_SIZE = 25;

export function MenuItem({ icon, title, focused = false, loading = false, onPress }: MenuItemProps) {
  const { colors } = useAppTheme();
  const titleColor = focused ? 'primary' : 'text';
  return (
    <TouchableRipple
      role="menuitem"
      aria-selected={focused}
      aria-busy={loading}
      disabled={loading}
      onPress={onPress}
    >
      <View style={styles.row}>
        <View style={styles.icon}>
          {loading ? (
            <ActivityIndicator size={18} color={colors.disabled} />
          ) : (
            <Icon source={icon} size={ICON_SIZE} color={focused ? colors.primary : 'grey'} />
          )}
        </View>
        <Typography translate size={15} color={loading ? 'disabled' : titleColor}>
          {title}
        </Typography>
      </View>
    </TouchableRipple>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, paddingHorizontal: 14 },
  icon: { width: ICON_SIZE, alignItems: 'center' },
});
