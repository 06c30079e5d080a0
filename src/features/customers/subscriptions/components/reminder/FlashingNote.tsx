/*
 * Wraps a text in a view whose opacity follows a single animation, started on mount and not
 * repeated. The caller's props are spread last, so a `style` among them replaces the centring.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { Typography, type TypographyProps } from '@/ui/text/Typography';

const DURATION = 2000;
/**
 * Opacity over the run: with 2000 ms the text is gone at 500, back at 1000, gone again at 1500 and
 * ends fully visible.
 */
const FLASH = { inputRange: [0, 0.25, 0.5, 0.75, 1], outputRange: [1, 0, 1, 0, 1] };

/** A reminder's note, which flashes once as it appears. */
export function FlashingNote(text: TypographyProps) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const flash = Animated.timing(progress, {
      toValue: 1,
      duration: DURATION,
      easing: Easing.linear,
      useNativeDriver: true,
      isInteraction: false,
    });
    flash.start();
    return () => flash.stop();
  }, [progress]);

  return (
    <Animated.View style={[styles.note, { opacity: progress.interpolate(FLASH) }]}>
      <Typography semiBold style={styles.text} {...text} />
    </Animated.View>
  );
}

/**
 * `pointerEvents: 'none'` lets a press on the note reach what lies beneath it, such as the strip's
 * own press area.
 */
const styles = StyleSheet.create({
  note: { flexShrink: 1, pointerEvents: 'none' },
  text: { textAlign: 'center' },
});
