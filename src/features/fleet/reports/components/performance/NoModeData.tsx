import { StyleSheet } from 'react-native';
import { Typography } from '@/ui/text/Typography';

export const NoModeData = () => (
  <Typography translatable lowerBeforeTranslate style={styles.text}>
    No data available
  </Typography>
);

const styles = StyleSheet.create({ text: { marginTop: 15, textAlign: 'center' } });
