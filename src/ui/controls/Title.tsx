import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Typography, type TypographyProps } from '@/ui/text/Typography';

/** Heading of a section. */
export const Title = memo(function Title({ style, ...props }: TypographyProps) {
  return <Typography accessibilityRole="header" {...props} style={[styles.title, style]} />;
});

const styles = StyleSheet.create({
  title: { color: 'grey', textTransform: 'uppercase', letterSpacing: 1.3, marginBottom: 5 },
});
