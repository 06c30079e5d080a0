import DateTimePickerModal from 'react-native-modal-datetime-picker';
import type { DateTimePickerProps } from './types';

export function DateTimePicker({ visible, value, ...props }: DateTimePickerProps) {
  return <DateTimePickerModal isVisible={visible} date={value} {...props} />;
}
