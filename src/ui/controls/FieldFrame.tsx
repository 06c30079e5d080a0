import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

export interface FieldFrameProps {
  /** Texts are shown as given; callers translate them. */
  label?: string;
  error?: string;
  /** Stands before the value: a country, a calling code. */
  start?: ReactNode;
  /** Stands after it: a mark or a button. */
  end?: ReactNode;
  /** Stands below the row, above the error. */
  hint?: ReactNode;
}

interface Props extends FieldFrameProps {
  look?: 'plain' | 'focused' | 'disabled';
  children: ReactNode;
}

/** The bordered row that a value is shown or typed in. */
export function FieldFrame({ label, error, start, end, hint, look = 'plain', children }: Props) {
  const styles = useStyles(look);
  return (
    <View>
      {label ? (
        <Typography semiBold size={15} color="superDarkGrey" style={styles.label}>
          {label}
        </Typography>
      ) : null}
      <View style={[styles.row, error ? styles.invalid : null]}>
        {start}
        {children}
        {end}
      </View>
      {hint}
      {error ? (
        <Typography size={14} color="danger" aria-live="polite" style={styles.error}>
          {error}
        </Typography>
      ) : null}
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  label: { marginBottom: 6 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 48,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: (look: string) => (look === 'focused' ? colors.primary : colors.borderColor),
    backgroundColor: (look: string) => (look === 'disabled' ? colors.lightBackground : colors.background),
  },
  invalid: { borderColor: colors.danger },
  error: { marginTop: 4 },
}));
