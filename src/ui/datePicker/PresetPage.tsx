/*
 * Lists the ranges of one tab as radio buttons, each with its label and the dates it stands for at
 * present. Rows hold no state: a press goes to the shared context, and the new choice comes back
 * from there to the rows that read it.
 */
import { ScrollView, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { RadioButton } from '@/ui/controls/RadioButton';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useDatePickerContext } from './pickerContext';
import type { Preset } from './presets';

/** One tab of ready-made ranges. */
export function PresetPage({ presets }: { presets: Preset[] }) {
  const styles = useStyles();
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.box} accessibilityRole="radiogroup">
        {presets.map((preset) => (
          <PresetRow key={preset.key} preset={preset} />
        ))}
      </View>
    </ScrollView>
  );
}

function PresetRow({ preset }: { preset: Preset }) {
  const styles = useStyles();
  // Subtitles are counted from the shared moment, which a choice moves on. After a press at 10:05,
  // "last 15 minutes" changes from 9:45 - 10:00 to 9:50 - 10:05.
  const { preset: chosen, choose, getLabel, now } = useDatePickerContext();
  // Compared by identity, so the rows must get the very objects of the preset table; a copy would
  // never show as on.
  const isOn = chosen === preset;
  return (
    <TouchableRipple accessibilityRole="radio" aria-checked={isOn} onPress={() => choose(preset)}>
      <View style={styles.row}>
        <RadioButton checked={isOn} />
        <View style={styles.texts}>
          <Typography size={16}>{getLabel(preset)}</Typography>
          <Typography size={13} color="muted_text">
            {preset.describe(preset.getRange(now))}
          </Typography>
        </View>
      </View>
    </TouchableRipple>
  );
}

/**
 * Hiding the overflow keeps the ripple of the first and last row within the rounded corners.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.greySearchColor },
  content: { padding: 12 },
  box: { borderRadius: 12, overflow: 'hidden', backgroundColor: colors.background, paddingVertical: 4 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingHorizontal: 16, gap: 12 },
  texts: { flex: 1, gap: 1 },
}));
