import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/text/Typography';

/** A part of a form under its heading, which is a translation key. */
export function Field({ heading, children }: { heading: string; children: ReactNode }) {
  return (
    <View style={styles.field}>
      <Typography translatable startCase semiBold size={16}>
        {heading}
      </Typography>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: 8 } });
