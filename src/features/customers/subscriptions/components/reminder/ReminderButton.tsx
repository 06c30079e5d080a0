/*
 * A button of one height for the reminders, which joins closing the card and running the action in
 * one press.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/ui/controls/Button';

interface Props {
  label: string;
  /** Closes the card before the button leads on. */
  hideModal?: () => void;
  onPress: () => void;
}

export function ReminderButton({ label, hideModal, onPress }: Props) {
  const press = () => {
    // Comes first so that the card isn't left over the screen that `onPress` leads to.
    hideModal?.();
    onPress();
  };
  return (
    <Button mode="contained" contentStyle={styles.content} onPress={press}>
      {label}
    </Button>
  );
}

const styles = StyleSheet.create({ content: { height: 44, minWidth: 180 } });
