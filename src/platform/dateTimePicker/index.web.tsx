import { format } from 'date-fns';
import { type CSSProperties, type FormEvent, useEffect, useRef } from 'react';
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
    <dialog ref={dialog} onCancel={onCancel} style={STYLES.dialog}>
      <form onSubmit={confirm} style={STYLES.form}>
        <input
          ref={input}
          type={type}
          aria-label={label}
          defaultValue={toText(value)}
          min={toText(minimumDate)}
          max={toText(maximumDate)}
          required
          style={STYLES.field}
        />
        <div style={STYLES.buttons}>
          <input type="button" value={labels.cancel} onClick={onCancel} style={STYLES.button} />
          <input type="submit" value={labels.confirm} style={STYLES.button} />
        </div>
      </form>
    </dialog>
  );
}

const STYLES = {
  dialog: { border: 0, borderRadius: 10, padding: '20px 20px 8px' },
  form: { display: 'grid', gap: 8 },
  field: {
    boxSizing: 'border-box',
    minWidth: 240,
    height: 48,
    padding: '0 12px',
    border: '1px solid #bdbdbd',
    borderRadius: 5,
    background: 'white',
    color: 'black',
    font: '18px SourceSansPro-Regular',
  },
  buttons: { display: 'flex', justifyContent: 'flex-end' },
  button: {
    minWidth: 64,
    height: 44,
    border: 0,
    background: 'none',
    color: '#2185d0',
    font: '16px SourceSansPro-SemiBold',
    textTransform: 'uppercase',
  },
} satisfies Record<string, CSSProperties>;
