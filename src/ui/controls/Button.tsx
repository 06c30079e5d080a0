import { type ButtonProps, Button as PaperButton } from 'react-native-paper';
import { forCapitals } from '@/i18n/letterCase';

/** The library's button, whose label in capitals keeps the dots of a Turkish "i". */
export function Button({ children, ...props }: ButtonProps) {
  const isInCapitals = props.uppercase !== false && typeof children === 'string';
  return <PaperButton {...props}>{isInCapitals ? forCapitals(children) : children}</PaperButton>;
}
