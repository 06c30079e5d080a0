import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from './Button';

/** A text button that can be disabled: the library's own gets a shadow then, as if it were raised. */
export const TextButton = (props: Omit<ComponentProps<typeof Button>, 'mode' | 'style'>) => (
  <Button {...props} style={styles.flat} />
);

const styles = StyleSheet.create({ flat: { elevation: 0 } });
