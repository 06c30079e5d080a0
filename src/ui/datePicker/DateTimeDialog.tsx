import { useBlurHandler } from '@/core/navigation/useBlurHandler';
import { DateTimePicker } from '@/platform/dateTimePicker';
import type { DateTimePickerProps } from '@/platform/dateTimePicker/types';

/** The phone's picker. It stands above the whole app, so it makes way for what a tapped push opens. */
export function DateTimeDialog(props: DateTimePickerProps) {
  useBlurHandler(props.onCancel, props.visible);
  return <DateTimePicker {...props} />;
}
