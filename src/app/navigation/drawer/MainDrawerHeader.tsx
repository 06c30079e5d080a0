import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { DrawerHeaderProps } from '@react-navigation/drawer';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { isOrtexBuild } from '@/core/env/variants';
import { UserInitialCircle } from '@/features/profile/components/UserInitialCircle';
import { FreshChatButton } from '@/features/supportChat/components/FreshChatButton';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** The app bar above the drawer's screens. */
export function MainDrawerHeader({ navigation, options }: DrawerHeaderProps) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  const title = typeof options.headerTitle === 'string' ? options.headerTitle : (options.title ?? '');

  const openDrawer = () => {
    Keyboard.dismiss();
    navigation.openDrawer();
  };

  return (
    <View style={styles.bar}>
      {isOrtexBuild ? (
        <View style={styles.action}>
          <UserInitialCircle onPress={openDrawer} />
        </View>
      ) : (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Menu"
          style={styles.action}
          onPress={openDrawer}
        >
          <MaterialCommunityIcons name="menu" size={25} color={colors.text} />
        </Pressable>
      )}
      <Typography
        translate
        semiBold
        size={18}
        numberOfLines={1}
        style={styles.title}
        accessibilityRole="header"
      >
        {title}
      </Typography>
      <FreshChatButton />
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingHorizontal: 4,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.border,
    backgroundColor: colors.background,
  },
  action: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 },
}));
