import Picker from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { Button, Pressable, StyleSheet, View } from 'react-native';
import { Modal } from '@/platform/modal';
import type { DateTimePickerProps } from './types';

/** iOS shows days as wheels unless it is asked for a calendar; only this locale ignores the phone's 24-hour switch. */
const LOOKS = {
  date: { display: 'inline' },
  time: { display: 'spinner', locale: 'en_US_POSIX' },
  datetime: { display: 'spinner', locale: 'en_US_POSIX' },
} as const;

export function DateTimePicker({ visible, ...props }: DateTimePickerProps) {
  return visible ? <PickerDialog {...props} /> : null;
}

/** iOS has the picker but no dialog around it. */
function PickerDialog(props: Omit<DateTimePickerProps, 'visible'>) {
  const { mode, value, minimumDate, maximumDate, labels, onConfirm, onCancel } = props;
  // The picker shows a value beyond its limits as the nearest limit, without telling.
  const [chosen, setChosen] = useState(() => {
    if (minimumDate && value < minimumDate) return minimumDate;
    return maximumDate && value > maximumDate ? maximumDate : value;
  });

  return (
    <Modal transparent animationType="fade" onRequestClose={onCancel}>
      <View style={styles.backdrop}>
        <Pressable accessible={false} style={StyleSheet.absoluteFill} onPress={onCancel} />
        <View style={styles.dialog} onAccessibilityEscape={onCancel}>
          <Picker
            {...LOOKS[mode]}
            mode={mode}
            value={chosen}
            minimumDate={minimumDate}
            maximumDate={maximumDate}
            themeVariant="light"
            onValueChange={(_, date) => setChosen(date)}
          />
          <View style={styles.buttons}>
            <Button title={labels.cancel} onPress={onCancel} />
            <Button title={labels.confirm} onPress={() => onConfirm(chosen)} />
          </View>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  dialog: { padding: 8, borderRadius: 14, backgroundColor: 'white' },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 16 },
});
