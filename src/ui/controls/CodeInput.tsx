/*
 * Takes a short numeric code through one text field with invisible text, laid over a row of drawn
 * cells. The cells only display: each shows the character of `value` at its index. Whatever enters
 * the field is stripped to digits and cut to length before `onChange`, and the cells change once
 * the owner passes the result back as `value`.
 */
import { useState } from 'react';
import { TextInput, View } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

export const CODE_LENGTH = 4;
const CELLS = Array.from({ length: CODE_LENGTH }, (_, index) => index);

interface Props {
  value: string;
  onChange: (code: string) => void;
  autoFocus?: boolean;
  disabled?: boolean;
}

/** Cells for a one-time code, under one field that the system can fill from a text message. */
export function CodeInput({ value, onChange, autoFocus = false, disabled = false }: Props) {
  const [isFocused, setFocused] = useState(false);
  const styles = useStyles(disabled);
  // The cell to mark while the field has focus. With two digits entered it is index 2, where the
  // third will land; with all four, `Math.min` holds it at 3, so the last cell stays marked.
  const current = Math.min(value.length, CODE_LENGTH - 1);

  return (
    <View style={styles.row}>
      {CELLS.map((index) => (
        <View key={index} style={[styles.cell, isFocused && index === current && styles.current]}>
          <Typography semiBold size={24} aria-hidden>
            {value.charAt(index)}
          </Typography>
        </View>
      ))}
      <TextInput
        value={value}
        // Not by `maxLength`, which would cut a pasted code that has blanks in it.
        onChangeText={(text) => onChange(text.replace(/\D/g, '').slice(0, CODE_LENGTH))}
        accessibilityLabel="OTP"
        inputMode="numeric"
        autoComplete="one-time-code"
        autoFocus={autoFocus}
        editable={!disabled}
        caretHidden
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={styles.input}
      />
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignSelf: 'center', gap: 12 },
  cell: {
    width: 52,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.borderColor,
    // Depends on the argument given to `useStyles(disabled)`.
    backgroundColor: (disabled: boolean) => (disabled ? colors.lightBackground : colors.background),
  },
  current: { borderWidth: 2, borderColor: colors.primary },
  input: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    color: 'transparent',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
}));
