import { StyleSheet, View } from 'react-native';
import { ActivityIndicator, Icon, TouchableRipple } from 'react-native-paper';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface MenuItemProps {
  /** Of the material set. */
  icon?: string;
  title: string;
  /** The title is a translation key, unless this is false. */
  translate?: boolean;
  disabled?: boolean;
  focused?: boolean;
  /** The row waits for its last press and takes no other. */
  loading?: boolean;
  onPress: () => void;
}

const ICON_SIZE = 25;

export function MenuItem({
  icon,
  title,
  translate = true,
  disabled = false,
  focused = false,
  loading = false,
  onPress,
}: MenuItemProps) {
  const { colors } = useAppTheme();
  const isInactive = disabled || loading;
  const titleColor = focused ? 'primary' : 'text';
  const iconColor = focused ? colors.primary : 'grey';
  return (
    <TouchableRipple
      role="menuitem"
      aria-selected={focused}
      aria-busy={loading}
      disabled={isInactive}
      onPress={onPress}
    >
      <View style={styles.row}>
        {(icon || loading) && (
          <View style={styles.icon}>
            {loading ? (
              <ActivityIndicator size={18} color={colors.disabled} />
            ) : (
              <Icon source={icon} size={ICON_SIZE} color={disabled ? colors.disabled : iconColor} />
            )}
          </View>
        )}
        <Typography translate={translate} size={15} color={isInactive ? 'disabled' : titleColor}>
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
