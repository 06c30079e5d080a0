import { format } from 'date-fns';
import { type FormEvent, useEffect, useRef } from 'react';
import type { DateTimePickerProps } from './types';

const DAY = 'yyyy-MM-dd';
const FIELDS = {
  date: { type: 'date', label: 'Date', pattern: DAY },
  time: { type: 'time', label: 'Time', pattern: 'HH:mm' },
  datetime: { type: 'datetime-local', label: 'Date and time', pattern: `${DAY}'T'HH:mm` },
};

export function DateTimePicker({ visible, ...props }: DateTimePickerProps) {
  return visible ? <PickerDialog {...props} /> : null;
}

type PickerDialogProps = Omit<DateTimePickerProps, 'visible'>;

function PickerDialog({
  mode,
  value,
  minimumDate,
  maximumDate,
  labels,
  onConfirm,
  onCancel,
}: PickerDialogProps) {
  const dialog = useRef<HTMLDialogElement>(null);
  const input = useRef<HTMLInputElement>(null);
  useEffect(() => dialog.current?.showModal(), []);

  const { type, label, pattern } = FIELDS[mode];
  const toText = (date?: Date) => date && format(date, pattern);

  const confirm = (event: FormEvent) => {
    event.preventDefault();
    const chosen = input.current?.value;
    if (!chosen) return onCancel();
    if (mode === 'datetime') return onConfirm(new Date(chosen));
    const day = mode === 'date' ? chosen : format(value, DAY);
    const time = mode === 'time' ? chosen : format(value, 'HH:mm:ss');
    onConfirm(new Date(`${day}T${time}`));
  };

  return (
    <dialog ref={dialog} onCancel={onCancel} style={{ border: 0, borderRadius: 8, padding: 16 }}>
      <form onSubmit={confirm} style={{ display: 'grid', gap: 16 }}>
        <input
          ref={input}
          type={type}
          aria-label={label}
          defaultValue={toText(value)}
          min={toText(minimumDate)}
          max={toText(maximumDate)}
          required
        />
        <div style={{ display: 'flex', justifyContent: 'flex-end', gap: 8 }}>
          <input type="button" value={labels.cancel} onClick={onCancel} />
          <input type="submit" value={labels.confirm} />
        </div>
      </form>
    </dialog>
  );
}
