import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppTheme, type ColorRole } from '@/ui/theme/appTheme';
import { snackbarHosts } from './snackbar';

// Not the theme of a provider: the app's own host stands outside them all, to lie above their layers.
const { colors, fonts } = AppTheme;
const isRole = (color: string): color is ColorRole => color in colors;

/** Left free for the button or tab bar at the foot of a screen. */
const BUTTON_ROOM = 88;

/** Where notices appear. The app has one above all its screens, each open modal one of its own. */
export function SnackbarHost() {
  const [host] = useState(() => ({}));
  const notice = useSyncExternalStore(snackbarHosts.subscribe, () => snackbarHosts.noticeFor(host));
  const { bottom } = useSafeAreaInsets();
  useLayoutEffect(() => snackbarHosts.add(host), [host]);

  return (
    <View pointerEvents="box-none" style={[styles.area, { paddingBottom: bottom + BUTTON_ROOM }]}>
      {notice && (
        <Animated.View
          key={notice.id}
          entering={FadeInDown.duration(200)}
          exiting={FadeOutDown.duration(150)}
          accessibilityRole="alert"
          aria-live="polite"
          style={[
            styles.notice,
            { backgroundColor: isRole(notice.color) ? colors[notice.color] : notice.color },
          ]}
        >
          <Text allowFontScaling={false} style={styles.text}>
            {notice.text}
          </Text>
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    alignItems: 'center',
    paddingHorizontal: 16,
  },
  notice: {
    width: '100%',
    maxWidth: 480,
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 8,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.24)',
  },
  text: { color: colors.white, fontFamily: fonts.medium.fontFamily, fontSize: 16, lineHeight: 21 },
});
