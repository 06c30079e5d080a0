/*
 * Wraps a translated title and the given children in one pressable, rounded surface. What a press
 * does is left to the caller, so the same frame serves the algorithm cards and the battery card.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { Title } from '@/ui/controls/Title';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

interface CardProps {
  /** A translation key. */
  heading: string;
  onPress: () => void;
  children: ReactNode;
}

/** The frame of every card of the health tab. */
export function Card({ heading, onPress, children }: CardProps) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <TouchableRipple testID="health-card" role="button" onPress={onPress}>
        <View style={styles.content}>
          <Title translate style={styles.heading}>
            {heading}
          </Title>
          {children}
        </View>
      </TouchableRipple>
    </View>
  );
}

/**
 * The hidden overflow clips the ripple of a press to the rounded corners.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  card: { overflow: 'hidden', borderRadius: 10, backgroundColor: colors.background },
  content: { gap: 10, padding: 15 },
  heading: { marginBottom: 0 },
}));
