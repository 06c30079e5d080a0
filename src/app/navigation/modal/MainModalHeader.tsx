/*
 * Draws an app bar with a title and a close button at its end; the caller's style goes to the bar.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { AppBar } from '@/ui/controls/AppBar';
import { CloseButton } from '@/ui/controls/CloseButton';

interface Props {
  title: string;
  /** How the bar's bottom edge looks. */
  style: StyleProp<ViewStyle>;
}

export function MainModalHeader({ title, style }: Props) {
  return <AppBar title={title} end={<CloseButton />} style={style} />;
}
