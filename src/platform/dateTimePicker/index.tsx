import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';
import type { DateTimePickerProps } from './types';

/** Android's own dialog. The library's component would put it back to `value` whenever its parent draws anew. */
export function DateTimePicker({
  visible,
  mode,
  labels,
  onConfirm,
  onCancel,
  ...dates
}: DateTimePickerProps) {
  const confirm = useEffectEvent(onConfirm);
  const cancel = useEffectEvent(onCancel);
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      value: dates.value,
      minimumDate: dates.minimumDate,
      maximumDate: dates.maximumDate,
      mode,
      is24Hour: false,
      positiveButton: { label: labels.confirm },
      negativeButton: { label: labels.cancel },
      onValueChange: (_, date) => confirm(date),
      onDismiss: () => cancel(),
      onError: () => cancel(),
    }),
  );

  useEffect(() => {
    if (!visible) return;
    open();
    return () => void DateTimePickerAndroid.dismiss(mode);
  }, [visible, mode]);

  return null;
}
