import { StyleSheet } from 'react-native';
import { Typography, type TypographyProps } from '@/ui/text/Typography';
import { Button } from './Button';

interface Props extends Pick<TypographyProps, 'translatable' | 'capitalize'> {
  label: string;
  loading?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** The wide button that sends a form. It ignores taps while it waits for the answer. */
export function ActionButton({ label, loading = false, disabled = false, onPress, ...casing }: Props) {
  return (
    <Button
      mode="contained"
      uppercase={false}
      loading={loading}
      disabled={disabled}
      onPress={loading ? undefined : onPress}
      style={styles.button}
      contentStyle={styles.content}
    >
      <Typography {...casing} semiBold size={17} color={disabled ? 'muted_text' : 'white'}>
        {label}
      </Typography>
    </Button>
  );
}

const styles = StyleSheet.create({
  button: { borderRadius: 10, elevation: 0, boxShadow: 'none' },
  content: { height: 50 },
});
