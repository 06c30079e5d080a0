/*
 * Draws one notice as a strip with an icon, the text and a button to close it. A link, if there is
 * one, runs on within the text. The strip keeps no state: both presses go to the parent, which
 * decides what opens or disappears.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import type { OutageBannerRecord } from '../bannerRules';

const LINK_BLUE = '#1d4ed8';

/**
 * Stands apart from the list because it is the fallback too. `as const` keeps the names as
 * literals, which lets `color` index the theme and `icon` pass as an icon's name.
 */
const INFO = { type: 'info', color: 'primary', icon: 'information-outline' } as const;

/** The colour is for icon and ground: small text in the warning's yellow couldn't be read. */
const LOOKS = [
  INFO,
  { type: 'warning', color: 'minor', icon: 'alert' },
  { type: 'error', color: 'error', icon: 'alert-circle-outline' },
] as const;

interface Props {
  banner: OutageBannerRecord;
  onClose: () => void;
  onOpenLink: () => void;
}

export function BannerItem({ banner, onClose, onOpenLink }: Props) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  // An unknown type gets the look of `info`. So does an empty one, but for that the icon is left
  // out below.
  const look = LOOKS.find(({ type }) => type === banner.bannerType) ?? INFO;
  // Used twice: in full for the icon, and at 5 % opacity for the ground.
  const color = colors[look.color];

  return (
    <View style={[styles.strip, { backgroundColor: hexToRgbA(color, 0.05) }]}>
      {banner.bannerType ? <MaterialCommunityIcons name={look.icon} size={28} color={color} /> : null}
      <Typography size={12} color="text" style={styles.notice}>
        {`${banner.bannerText} `}
        {banner.clickableText ? (
          <Typography size={12} style={styles.link} accessibilityRole="link" onPress={onOpenLink}>
            {banner.clickableText}
          </Typography>
        ) : null}
      </Typography>
      <Pressable accessibilityRole="button" accessibilityLabel={t('close')} hitSlop={8} onPress={onClose}>
        <MaterialCommunityIcons name="close" size={24} color={colors.lightBlack} />
      </Pressable>
    </View>
  );
}

/**
 * `notice` takes the width that the icon and the button leave, so a long text wraps instead of
 * pushing the button out.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 6, paddingHorizontal: 12 },
  notice: { flex: 1 },
  link: { color: LINK_BLUE, textDecorationLine: 'underline' },
});
