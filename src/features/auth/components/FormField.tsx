/*
 * Frames an input in a bordered row and puts one translated error line beneath it. The same error
 * value decides both the line and the border colour, so the two can't disagree. The row's height
 * is fixed, so an error adds its height below instead of stretching the input.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

interface Props {
  children: ReactNode;
  /** Key of what is wrong; nothing while all is well. */
  error?: string | false;
  /**
   * Switches the message from capitalize to toTitleCase; exactly one of the two is on.
   */
  hasTitledError?: boolean;
}

/** The frame of an input, with its error below. */
export function FormField({ children, error, hasTitledError = false }: Props) {
  // False, undefined and an empty string all count as no error, as in the condition below.
  const styles = useStyles(Boolean(error));
  return (
    <View>
      <View style={styles.row}>{children}</View>
      {error ? (
        <Typography
          translatable
          capitalize={!hasTitledError}
          toTitleCase={hasTitledError}
          size={13}
          color="danger"
          role="alert"
          style={styles.error}
        >
          {error}
        </Typography>
      ) : null}
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 52,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: (isWrong: boolean) => (isWrong ? colors.danger : colors.borderColor),
    backgroundColor: colors.background,
  },
  error: { marginTop: 4, marginLeft: 4 },
}));
