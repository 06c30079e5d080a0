import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent, useState } from 'react';
import type { DateTimePickerProps } from './types';

type DialogProps = Omit<DateTimePickerProps, 'visible' | 'mode'>;

export function DateTimePicker({ visible, mode, ...props }: DateTimePickerProps) {
  if (!visible) return null;
  return mode === 'datetime' ? <DayThenTime {...props} /> : <Dialog {...props} mode={mode} />;
}

/** Android has no dialog for both, and that for the time knows no limits. */
function DayThenTime(props: DialogProps) {
  const { minimumDate, maximumDate, onConfirm } = props;
  const [day, setDay] = useState<Date>();
  const confirm = (date: Date) => {
    if (minimumDate && date < minimumDate) return onConfirm(minimumDate);
    onConfirm(maximumDate && date > maximumDate ? maximumDate : date);
  };
  return day ? (
    <Dialog {...props} mode="time" value={day} onConfirm={confirm} />
  ) : (
    <Dialog {...props} mode="date" onConfirm={setDay} />
  );
}

/** Android's own dialog. The library's component would put it back to `value` whenever its parent draws anew. */
function Dialog({ mode, labels, onConfirm, onCancel, ...dates }: DialogProps & { mode: 'date' | 'time' }) {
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
    open();
    return () => void DateTimePickerAndroid.dismiss(mode);
  }, [mode]);

  return null;
}
