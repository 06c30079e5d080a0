import { type StyleProp, type TextInputProps, type TextStyle, View, type ViewStyle } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { BareInput } from './BareInput';

interface Props extends Omit<TextInputProps, 'style'> {
  /** Shown as given. */
  unit: string;
  containerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
}

/** A field for a quantity, with its unit behind it. */
export function InputWithUnit({ unit, containerStyle, inputStyle, ...inputProps }: Props) {
  const styles = useStyles();
  return (
    <View style={[styles.row, containerStyle]}>
      <BareInput {...inputProps} style={inputStyle} />
      <Typography color="muted_text">{unit}</Typography>
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 40,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.borderColor,
  },
}));
