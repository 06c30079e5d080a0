import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useEffect } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import i18n from '@/i18n';
import { hideSplashScreen } from '@/platform/splashScreen';
import { AppTheme } from '@/ui/theme/appTheme';

// Nothing from a provider: at the root, the providers may be what has failed.
const { colors, fonts } = AppTheme;

/** Fills the place of a screen that could not be drawn. */
export function FaultNotice({ onRetry }: { onRetry: () => void }) {
  // If the app fails as it starts, the splash screen still covers this notice.
  useEffect(() => void hideSplashScreen(), []);

  return (
    <View accessibilityRole="alert" style={styles.page}>
      <MaterialCommunityIcons name="alert-circle-outline" size={56} color={colors.muted_text} />
      <Text allowFontScaling={false} style={styles.text}>
        {i18n.t('something went wrong')}
      </Text>
      <Pressable accessibilityRole="button" onPress={onRetry} style={styles.button}>
        <Text allowFontScaling={false} style={[styles.text, styles.label]}>
          {i18n.t('retry')}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 24,
    backgroundColor: colors.background,
  },
  text: { color: colors.text, fontFamily: fonts.medium.fontFamily, fontSize: 18, textAlign: 'center' },
  button: {
    height: 48,
    justifyContent: 'center',
    paddingHorizontal: 40,
    borderRadius: 10,
    backgroundColor: colors.primary,
  },
  label: { color: colors.white, fontSize: 17 },
});
