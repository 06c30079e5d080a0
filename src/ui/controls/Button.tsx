import { useRef } from 'react';
import { type GestureResponderEvent, StyleSheet } from 'react-native';
// biome-ignore lint/style/noRestrictedImports: this is the button that everything else takes in its place
import { type ButtonProps, Button as PaperButton } from 'react-native-paper';
import { forCapitals } from '@/i18n/letterCase';

/**
 * The library's button, with three cures: a label in capitals keeps the dots of a Turkish "i", a disabled button lies
 * flat, where the library gives it the shadow of a raised surface, and both taps of a double tap do their work once.
 */
export function Button({ children, style, onPress, ...props }: ButtonProps) {
  const wasPressed = useRef(false);
  const press = (event: GestureResponderEvent) => {
    // A busy phone hands over the second tap before it draws what the first one did.
    if (wasPressed.current) return;
    wasPressed.current = true;
    requestAnimationFrame(() => {
      wasPressed.current = false;
    });
    onPress?.(event);
  };
  const isInCapitals = props.uppercase !== false && typeof children === 'string';
  return (
    <PaperButton {...props} onPress={onPress && press} style={[style, props.disabled && styles.flat]}>
      {isInCapitals ? forCapitals(children) : children}
    </PaperButton>
  );
}

const styles = StyleSheet.create({ flat: { elevation: 0 } });
