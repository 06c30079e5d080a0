import { ScrollView, StyleSheet } from 'react-native';
import { CustomRangeFields } from './CustomRangeFields';
import { useDatePickerContext } from './pickerContext';

const PATTERNS = { date: 'dd MMMM yyyy', time: 'hh:mm a' };

/** The custom range as a tab of its own. */
export function CustomTimePage() {
  const { customValues } = useDatePickerContext();
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <CustomRangeFields shown={customValues} patterns={PATTERNS} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { padding: 12 } });
