import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { hasSameContent } from '@/ui/text/hasSameContent';
import { Typography } from '@/ui/text/Typography';

/** `accent` colours the border and the icon. */
const LOOKS = {
  success: {
    icon: 'checkbox-marked-circle-outline',
    background: 'rgb(237, 247, 237)',
    accent: '#4caf50',
    text: 'rgb(30, 70, 32)',
  },
  error: {
    icon: 'alert-circle-outline',
    background: 'rgb(253, 236, 234)',
    accent: '#f44336',
    text: 'rgb(97, 26, 21)',
  },
  info: {
    icon: 'information-outline',
    background: 'rgb(232, 244, 253)',
    accent: '#2196f3',
    text: 'rgb(13, 60, 97)',
  },
  warning: {
    icon: 'alert-outline',
    background: 'rgb(255, 244, 229)',
    accent: '#ff9800',
    text: 'rgb(102, 60, 0)',
  },
  neutral: { icon: 'circle-outline', background: 'white', accent: 'black', text: 'black' },
} as const;

interface AlertBoxProps {
  /** Looked up as a translation key in lower case; nothing is drawn without it. */
  text?: string | null;
  type?: keyof typeof LOOKS;
  /** Keeps the capitals and the punctuation of whole sentences. */
  asWritten?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A message in its place within a screen. */
export const AlertBox = memo(function AlertBox({
  text,
  type = 'neutral',
  asWritten,
  containerStyle,
}: AlertBoxProps) {
  const { t } = useTranslation();
  if (!text) return null;
  const { icon, background, accent, text: color } = LOOKS[type];
  const key = text.toLowerCase();
  // What is no key may be translated already, and keeps its capitals.
  const message = t(key) === key ? text : t(key);
  return (
    <View
      accessibilityRole="alert"
      style={[styles.box, { backgroundColor: background, borderColor: accent }, containerStyle]}
    >
      <MaterialCommunityIcons name={icon} size={22} color={accent} />
      <Typography startCase={!asWritten} size={15} style={[styles.text, { color }]}>
        {message}
      </Typography>
    </View>
  );
}, hasSameContent);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    marginTop: 5,
    paddingVertical: 7,
    paddingHorizontal: 10,
    borderRadius: 5,
    borderWidth: 0.5,
  },
  text: { flexShrink: 1, marginHorizontal: 10 },
});
