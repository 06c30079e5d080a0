import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Title } from '@/ui/controls/Title';

export function CatalogueSection({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Title>{title}</Title>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 8, marginBottom: 28 } });
