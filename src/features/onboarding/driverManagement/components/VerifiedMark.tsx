/*
 * Draws an icon in the colour of the verification state, with the number or a word next to it.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/**
 * The const assertions keep the literal types that the icon name and the lookup in colors rely on.
 */
const VERIFIED = { icon: 'check-circle', color: 'good', text: 'verified' } as const;
const NOT_VERIFIED = { icon: 'alert-circle', color: 'danger', text: 'not_verified' } as const;

/** Whether a phone number is verified: beside the number where one is given, or else in words. */
export function VerifiedMark({ isVerified, number }: { isVerified: boolean; number?: string }) {
  // Beside a number only the icon tells the state, so it gets a spoken label. Without one, or with
  // an empty one, the visible words do that.
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const { icon, color, text } = isVerified ? VERIFIED : NOT_VERIFIED;
  return (
    <View style={styles.row}>
      {number ? <Typography style={styles.number}>{number}</Typography> : null}
      <MaterialCommunityIcons name={icon} size={20} color={colors[color]} aria-label={number && t(text)} />
      {!number && <Typography color={color}>{t(text)}</Typography>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  number: { flexShrink: 1 },
});
