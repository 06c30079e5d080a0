import { Platform } from 'react-native';
import DateTimePickerModal from 'react-native-modal-datetime-picker';
import type { DateTimePickerProps } from './types';

/** iOS shows days as wheels unless it is asked for a calendar. */
export function DateTimePicker({ visible, value, mode, ...props }: DateTimePickerProps) {
  const display = Platform.OS === 'ios' && mode === 'date' ? 'inline' : undefined;
  return <DateTimePickerModal isVisible={visible} date={value} mode={mode} display={display} {...props} />;
}
