import { StyleSheet, TouchableOpacity } from 'react-native';
import { Typography } from '@/ui/text/Typography';

export const MyButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity role="button" activeOpacity={0.8} onPress={onPress} style={styles.button}>
    <Typography style={styles.text}>{text}</Typography>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: { paddingHorizontal: 16, paddingVertical: 8, borderRadius: 8, backgroundColor: 'purple' },
  text: { color: 'white' },
});
