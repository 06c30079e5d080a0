import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { shownText } from '@/ui/text/shownText';
import { Typography } from '@/ui/text/Typography';

const TURNS = { left: '-90deg', right: '90deg' };
const LINE_HEIGHT = 18;
const CASING = { translatable: true, lowerBeforeTranslate: true, capitalize: true };

interface AxisCaptionProps {
  /** A translation key in any case. A unit behind it, in brackets, keeps its capitals: "(kWh/km)". */
  text: string;
  /** Where it stands turned, and how much room it has there; under the chart unless given. */
  beside?: { side: keyof typeof TURNS; length: number };
}

export function AxisCaption({ text, beside }: AxisCaptionProps) {
  const { t } = useTranslation();
  const [unit = ''] = /\s*\(.+\)$/.exec(text) ?? [];
  const words = text.slice(0, text.length - unit.length);
  const caption = (
    <Typography size={13} color="text" numberOfLines={1} style={styles.text}>
      {shownText(words, CASING, t) + unit}
    </Typography>
  );
  if (!beside) return caption;
  return (
    <View style={styles.column}>
      <View style={{ width: beside.length, transform: [{ rotate: TURNS[beside.side] }] }}>{caption}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: LINE_HEIGHT, textAlign: 'center' },
  column: { width: LINE_HEIGHT + 4, alignItems: 'center', justifyContent: 'center' },
});
