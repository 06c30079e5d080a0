import { Pressable, StyleSheet } from 'react-native';
import { RadioButton } from '@/ui/controls/RadioButton';
import { Typography } from '@/ui/text/Typography';

interface Props {
  /** A translation key. */
  title: string;
  checkedValue: boolean;
  onClick: () => void;
}

export const RadioButtonOdoKmOrHr = ({ title, checkedValue, onClick }: Props) => (
  <Pressable role="radio" aria-checked={checkedValue} onPress={onClick} style={styles.row}>
    <RadioButton checked={checkedValue} />
    <Typography translatable startCase semiBold size={14}>
      {title}
    </Typography>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2, minHeight: 44 },
});
