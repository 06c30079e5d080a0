/*
 * Draws a round badge with the user's initial, or an account icon when there is no first name to
 * take it from. The profile page gets a large one, other places a small one that only one kind of
 * build shows. With onPress it is a menu button, without it a plain view.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable, StyleSheet, View } from 'react-native';
import { useUserInConfig } from '@/core/config/ConfigProvider';
import { isOrtexBuild } from '@/core/env/variants';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface Props {
  onPress?: () => void;
  /** The large circle on top of the profile page, which every build shows. */
  profileSettingPage?: boolean;
}

/** The first letter of the user's name, as the first partner's build draws its users. */
export function UserInitialCircle({ onPress, profileSettingPage = false }: Props) {
  const { colors } = useAppTheme();
  // " anna " gives "A". A missing user or name gives undefined and a blank name an empty string,
  // and both lead to the icon.
  const initial = useUserInConfig()?.firstName?.trim().charAt(0).toUpperCase();
  // This return has to stay below the hooks, which React needs in the same order on every render.
  if (!profileSettingPage && !isOrtexBuild) return null;

  const diameter = profileSettingPage ? 100 : 32;
  const circle = {
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    backgroundColor: colors.primaryShade,
  };
  // In the small circle the letter is 20 when it can be pressed and 25 when it can't.
  const letterSize = profileSettingPage ? 65 : onPress ? 20 : 25;
  // A line as high as the circle centres the letter vertically.
  const content = initial ? (
    <Typography size={letterSize} color="primary" style={{ lineHeight: diameter }}>
      {initial}
    </Typography>
  ) : (
    <MaterialCommunityIcons name="account" size={profileSettingPage ? 100 : 25} color={colors.primary} />
  );

  if (!onPress) return <View style={[styles.circle, circle, styles.alone]}>{content}</View>;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Menu"
      hitSlop={8}
      style={[styles.circle, circle]}
      onPress={onPress}
    >
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  alone: { marginTop: 15 },
});
