/*
 * Gives the overview's widgets a common frame with an optional title above the children.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Title } from '@/ui/controls/Title';
import { WidgetContainer } from '@/ui/controls/WidgetContainer';

interface Props {
  /** Shown as given. */
  title?: string;
  testID: string;
  /**
   * Comes after the card's own style and so wins over it: UsageCard's padding of 2 replaces the
   * 12.
   */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function OverviewCard({ title, testID, style, children }: Props) {
  return (
    <WidgetContainer testID={testID} containerStyle={[styles.card, style]}>
      {title ? <Title>{title}</Title> : null}
      {children}
    </WidgetContainer>
  );
}

const styles = StyleSheet.create({ card: { marginHorizontal: 12, marginTop: 5, padding: 12 } });
