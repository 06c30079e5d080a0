import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/text/Typography';

interface FuelTextWithBulletProps {
  /** A translation key. */
  title?: string;
  /** Of the bullet. */
  color: string;
  text?: ReactNode;
}

/** A figure behind a coloured dot that says what kind it is. */
export function FuelTextWithBullet({ title, color, text }: FuelTextWithBulletProps) {
  return (
    <View style={styles.column}>
      {title ? (
        <Typography translate size={12} color="muted_text">
          {title}
        </Typography>
      ) : null}
      <View style={styles.row}>
        <View style={[styles.bullet, { backgroundColor: color }]} />
        <Typography style={styles.text}>{text}</Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, flexShrink: 1, marginVertical: 5 },
  row: { flexDirection: 'row', alignItems: 'center' },
  bullet: { width: 8, height: 8, marginRight: 5, borderRadius: 4 },
  text: { flexShrink: 1 },
});
