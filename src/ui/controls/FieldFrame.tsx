import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

export interface FieldFrameProps {
  /** Texts are shown as given; callers translate them. */
  label?: string;
  error?: string;
  /** The outline of an error that has no text. */
  isInvalid?: boolean;
  /** Stands before the value: a country, a calling code. */
  start?: ReactNode;
  /** Stands after it: a mark or a button. */
  end?: ReactNode;
  /** Stands below the row, above the error. */
  hint?: ReactNode;
}

interface Props extends FieldFrameProps {
  look?: 'plain' | 'focused' | 'disabled';
  /** For a value of several lines. */
  isTall?: boolean;
  children: ReactNode;
}

/** The bordered row that a value is shown or typed in. */
export function FieldFrame({
  label,
  error,
  isInvalid,
  start,
  end,
  hint,
  look = 'plain',
  isTall = false,
  children,
}: Props) {
  const styles = useStyles();
  return (
    <View>
      {label ? (
        <Typography semiBold size={15} color="superDarkGrey" style={styles.label}>
          {label}
        </Typography>
      ) : null}
      <View
        style={[styles.row, isTall && styles.tall, styles[look], error || isInvalid ? styles.invalid : null]}
      >
        {start}
        {children}
        {end}
      </View>
      {hint}
      {error ? (
        <Typography size={14} color="danger" accessibilityRole="alert" style={styles.error}>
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
    height: 52,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 10,
  },
  tall: { height: 128, paddingVertical: 12 },
  plain: { borderColor: colors.borderColor, backgroundColor: colors.background },
  focused: { borderColor: colors.primary, backgroundColor: colors.background },
  disabled: { borderColor: colors.border_color, backgroundColor: colors.paleWhite },
  invalid: { borderColor: colors.danger },
  error: { marginTop: 4 },
}));
