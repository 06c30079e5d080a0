import { StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/text/Typography';

const TURNS = { left: '-90deg', right: '90deg' };
const LINE_HEIGHT = 18;

interface AxisCaptionProps {
  /** A translation key in any case. */
  text: string;
  /** Where it stands turned, and how much room it has there; under the chart unless given. */
  beside?: { side: keyof typeof TURNS; length: number };
}

export function AxisCaption({ text, beside }: AxisCaptionProps) {
  const caption = (
    <Typography
      translatable
      lowerBeforeTranslate
      capitalize
      size={13}
      color="text"
      numberOfLines={1}
      style={styles.text}
    >
      {text}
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
