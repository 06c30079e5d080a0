import { StyleSheet } from 'react-native';
import { Button } from 'react-native-paper';
import { resetTo } from '@/core/navigation/navigation';

/** Ends the installation; the landing screen forgets it. */
export const HomeButton = () => (
  <Button
    mode="contained"
    onPress={() => resetTo('PentaricNavigator', { screen: 'Dunmere' })}
    style={styles.button}
  >
    Home
  </Button>
);

const styles = StyleSheet.create({ button: { width: 160, alignSelf: 'center' } });
