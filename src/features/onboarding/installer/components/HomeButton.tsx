import { StyleSheet } from 'react-native';
import { resetTo } from '@/core/navigation/navigation';
import { Button } from '@/ui/controls/Button';

/** Ends the installation; the landing screen forgets it. */
export function HomeButton({ onLeave }: { onLeave?: () => void }) {
  const goHome = () => {
    onLeave?.();
    resetTo('PentaricNavigator', { screen: 'Dunmere' });
  };
  return (
    <Button mode="contained" onPress={goHome} style={styles.button}>
      Home
    </Button>
  );
}

const styles = StyleSheet.create({ button: { width: 160, alignSelf: 'center' } });
