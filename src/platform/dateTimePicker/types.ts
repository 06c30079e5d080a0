export interface DateTimePickerProps {
  visible: boolean;
  mode: 'date' | 'time' | 'datetime';
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** The texts of the two buttons, translated. */
  labels: { confirm: string; cancel: string };
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}
