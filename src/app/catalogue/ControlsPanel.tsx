import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DateTimePicker } from '@/platform/dateTimePicker';
import { Button } from '@/ui/controls/Button';
import { CheckBox } from '@/ui/controls/CheckBox';
import { TextField } from '@/ui/controls/TextField';
import { getStandardDateString } from '@/ui/dates/standardDates';
import { Typography } from '@/ui/text/Typography';
import type { StoryArguments } from './story';

interface ControlProps {
  name: string;
  value: unknown;
  onChange: (value: unknown) => void;
}

const TextControl = ({ name, value, onChange }: ControlProps) => (
  <TextField label={name} value={String(value)} onChangeText={onChange} />
);

function NumberControl({ name, value, onChange }: ControlProps) {
  // "-" and "1." are on the way to a number.
  const [typed, setTyped] = useState(String(value));
  const type = (text: string) => {
    setTyped(text);
    if (text.trim() && Number.isFinite(Number(text))) onChange(Number(text));
  };
  return <TextField label={name} value={typed} keyboardType="numeric" onChangeText={type} />;
}

const BooleanControl = ({ name, value, onChange }: ControlProps) => (
  <CheckBox title={name} value={value === true} onValueChange={onChange} />
);

function ColorControl({ name, value, onChange }: ControlProps) {
  const color = String(value);
  const swatch = <View testID="swatch" style={[styles.swatch, { backgroundColor: color }]} />;
  return <TextField label={name} value={color} onChangeText={onChange} end={swatch} />;
}

function DateControl({ name, value, onChange }: ControlProps) {
  const [isPicking, setPicking] = useState(false);
  const date = value instanceof Date ? value : undefined;
  return (
    <>
      <Button mode="outlined" icon="calendar" uppercase={false} onPress={() => setPicking(true)}>
        {`${name}: ${date ? getStandardDateString(date) : 'none'}`}
      </Button>
      <DateTimePicker
        visible={isPicking}
        mode="datetime"
        value={date ?? new Date()}
        labels={{ confirm: 'Confirm', cancel: 'Cancel' }}
        onConfirm={(picked) => {
          setPicking(false);
          onChange(picked);
        }}
        onCancel={() => setPicking(false)}
      />
    </>
  );
}

/** An argument's name chooses its control; where none of these matches, its type does. */
const CONTROL_MATCHERS: [RegExp, ComponentType<ControlProps>][] = [
  [/(background|color)$/i, ColorControl],
  [/Date$/, DateControl],
];

const CONTROLS_BY_TYPE: Partial<Record<string, ComponentType<ControlProps>>> = {
  string: TextControl,
  number: NumberControl,
  boolean: BooleanControl,
};

interface Props {
  values: StoryArguments;
  onChange: (values: StoryArguments) => void;
}

export function ControlsPanel({ values, onChange }: Props) {
  const controls = Object.entries(values).flatMap(([name, value]) => {
    const Control =
      CONTROL_MATCHERS.find(([matcher]) => matcher.test(name))?.[1] ?? CONTROLS_BY_TYPE[typeof value];
    const change = (next: unknown) => onChange({ ...values, [name]: next });
    return Control ? <Control key={name} name={name} value={value} onChange={change} /> : [];
  });
  return controls.length > 0 ? (
    controls
  ) : (
    <Typography color="muted_text">This story has no arguments.</Typography>
  );
}

const styles = StyleSheet.create({ swatch: { width: 24, height: 24, borderWidth: 1, borderRadius: 12 } });
