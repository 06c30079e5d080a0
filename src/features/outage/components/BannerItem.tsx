import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import type { OutageBannerRecord } from '../bannerRules';

const LINK_BLUE = '#1d4ed8';

/** Types that the app doesn't know look like "info". */
const LOOKS = {
  info: { color: 'primary', icon: 'info-outline' },
  warning: { color: 'minor', icon: 'warning' },
  error: { color: 'error', icon: 'error-outline' },
} as const;

interface Props {
  banner: OutageBannerRecord;
  onClose: () => void;
  onOpenLink: () => void;
}

export function BannerItem({ banner, onClose, onOpenLink }: Props) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const look = LOOKS[banner.bannerType as keyof typeof LOOKS] ?? LOOKS.info;
  const color = colors[look.color];

  return (
    <View style={[styles.strip, { backgroundColor: hexToRgbA(color, 0.05) }]}>
      {banner.bannerType ? <MaterialIcons name={look.icon} size={28} color={color} /> : null}
      <Typography size={12} style={[styles.notice, { color }]}>
        {`${banner.bannerText} `}
        {banner.clickableText ? (
          <Typography size={12} style={styles.link} accessibilityRole="link" onPress={onOpenLink}>
            {banner.clickableText}
          </Typography>
        ) : null}
      </Typography>
      <Pressable accessibilityRole="button" accessibilityLabel={t('close')} hitSlop={8} onPress={onClose}>
        <MaterialIcons name="close" size={24} color={color} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 6, paddingHorizontal: 12 },
  notice: { flex: 1 },
  link: { color: LINK_BLUE, textDecorationLine: 'underline' },
});
