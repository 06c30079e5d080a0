/*
 * Gives two ready-made links, one to call and one to email, that differ only in label and handler.
 * Both go through `SupportLink`, so a change of look or accessibility there reaches both.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { callCommandCenterPhone } from '../callCommandCenterPhone';
import { commandCenterEmail } from '../commandCenterEmail';

/**
 * The label is passed to a translatable text, so it has to be the translation key. It may wrap to
 * two lines, and the minimum height of 44 keeps a short label easy to press.
 */
function SupportLink({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <TouchableOpacity accessibilityRole="link" onPress={onPress} style={styles.link}>
      <Typography translatable startCase semiBold color="primary" numberOfLines={2} style={styles.label}>
        {label}
      </Typography>
    </TouchableOpacity>
  );
}

export const CustomerSupportCallButton = () => (
  <SupportLink label="call support" onPress={callCommandCenterPhone} />
);

export const CommandCenterEmail = () => <SupportLink label="email support" onPress={commandCenterEmail} />;

const styles = StyleSheet.create({
  link: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
  label: { textAlign: 'center', textDecorationLine: 'underline' },
});
