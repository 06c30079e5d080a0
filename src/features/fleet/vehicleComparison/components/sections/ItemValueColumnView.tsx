/*
 * Draws the figure under one item of one vehicle. A plain string becomes a single centred text,
 * while a breakdown becomes one line for each listed part that has a text, in the order of
 * subSections. The source decides how those lines look: with a column drawing, label and value
 * share a row; otherwise the label carries a colour key and the value stands beneath it.
 */
import { StyleSheet, View } from 'react-native';
import type { ImageSource } from '@/features/fleet/vehicleComparison/getImageSource';
import type { FormattedValue } from '@/features/fleet/vehicleComparison/getValueWithUnit';
import { type ComparisonSubSection, colorOf } from '@/features/fleet/vehicleComparison/sections';
import { Typography } from '@/ui/text/Typography';

const VALUE_SIZE = 15;
const KEY_SIZE = 10;
/**
 * Together with KEY_SIZE it also sets the value's indent, 10 + 4 = 14, so that the value starts
 * where its label's text does.
 */
const KEY_GAP = 4;

interface LineProps {
  part: ComparisonSubSection;
  text: string;
  /** It then carries its slice's colour, and its value stands under its label. */
  isOfPie: boolean;
}

function SubSectionItemView({ part, text, isOfPie }: LineProps) {
  return (
    <View style={!isOfPie && styles.oneLine}>
      <View style={styles.caption}>
        {isOfPie && <View style={[styles.key, { backgroundColor: colorOf(part) }]} />}
        <Typography
          translatable
          lowerBeforeTranslate
          startCase
          size={12}
          color="lightBlack"
          style={styles.label}
        >
          {part.title}
        </Typography>
      </View>
      <Typography semiBold size={VALUE_SIZE} style={isOfPie && styles.underLabel}>
        {text}
      </Typography>
    </View>
  );
}

interface Props {
  value: FormattedValue;
  subSections?: readonly ComparisonSubSection[];
  source: ImageSource | undefined;
}

/** A value, or a line for each part of it that has one. */
export function ItemValueColumnView({ value, subSections, source }: Props) {
  if (typeof value === 'string') {
    return (
      <Typography semiBold size={VALUE_SIZE} style={styles.value}>
        {value}
      </Typography>
    );
  }
  // Whatever is not 'column' gets the colour keys, so 'halfpie' and an undefined source do too.
  const isOfPie = source !== 'column';
  return (
    <View style={[styles.lines, !isOfPie && styles.wideLines]}>
      {subSections?.map((part) => {
        // A part without a figure has no text in the record and its line is dropped. A zero comes
        // as a text such as "0 %", which is truthy, and keeps its line.
        const text = value[part.key];
        return text ? <SubSectionItemView key={part.key} part={part} text={text} isOfPie={isOfPie} /> : null;
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  value: { textAlign: 'center' },
  lines: { alignSelf: 'center', width: '100%', maxWidth: 120, gap: 6 },
  wideLines: { maxWidth: 160 },
  oneLine: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 4 },
  caption: { flexDirection: 'row', alignItems: 'baseline', flexShrink: 1, gap: KEY_GAP },
  key: { width: KEY_SIZE, height: KEY_SIZE },
  label: { flexShrink: 1 },
  underLabel: { marginLeft: KEY_SIZE + KEY_GAP },
});
