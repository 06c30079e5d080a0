import { StyleSheet } from 'react-native';
// biome-ignore lint/style/noRestrictedImports: this is the button that everything else takes in its place
import { type ButtonProps, Button as PaperButton } from 'react-native-paper';
import { forCapitals } from '@/i18n/letterCase';

/**
 * The library's button, with two cures: a label in capitals keeps the dots of a Turkish "i", and a disabled button lies
 * flat, where the library gives it the shadow of a raised surface.
 */
export function Button({ children, style, ...props }: ButtonProps) {
  const isInCapitals = props.uppercase !== false && typeof children === 'string';
  return (
    <PaperButton {...props} style={[style, props.disabled && styles.flat]}>
      {isInCapitals ? forCapitals(children) : children}
    </PaperButton>
  );
}

const styles = StyleSheet.create({ flat: { elevation: 0 } });
