import type { Ref } from 'react';
import { TextInput, type TextInputInstance, type TextInputProps } from 'react-native';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

interface Props extends TextInputProps {
  ref?: Ref<TextInputInstance>;
}

/** Fills a row whose frame its owner draws. */
export function BareInput({ style, ...props }: Props) {
  const styles = useStyles();
  return <TextInput {...props} style={[styles.input, style]} />;
}

const useStyles = makeThemedStyles(({ colors, fonts }) => ({
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    fontFamily: fonts.regular.fontFamily,
    fontSize: 16,
    color: colors.text,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
}));
