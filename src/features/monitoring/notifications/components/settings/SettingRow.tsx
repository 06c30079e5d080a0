/*
 * Lays out one setting as an icon, a label and the control passed as children, so that such rows
 * look alike.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface Props {
  /**
   * Just "chat-outline" is drawn by AppIcon. Checking for that name also narrows the type, which
   * leaves a valid MaterialIcons name for the other branch.
   */
  icon: 'chat-outline' | keyof typeof MaterialIcons.glyphMap;
  /** Shown as given. */
  label: string;
  /** What changes the setting. */
  children: ReactNode;
}

export function SettingRow({ icon, label, children }: Props) {
  const look = { size: 24, color: useAppTheme().colors.muted_text };
  return (
    <View style={styles.row}>
      {icon === 'chat-outline' ? (
        <AppIcon name={icon} {...look} />
      ) : (
        <MaterialIcons aria-hidden name={icon} {...look} />
      )}
      <Typography size={16} style={styles.label}>
        {label}
      </Typography>
      {children}
    </View>
  );
}

/**
 * The label takes the free width and so pushes the control to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: 16, paddingVertical: 11 },
  label: { flex: 1 },
});
