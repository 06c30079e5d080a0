/*
 * Wraps an action button in a padded bar and hands its props through unchanged, so callers set the
 * label and the press handler as on the button itself.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { ActionButton } from '@/ui/controls/ActionButton';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

/** The white bar with which each step of the onboarding ends. */
export function BottomButton(button: ComponentProps<typeof ActionButton>) {
  const styles = useStyles();
  return (
    <View style={styles.bar}>
      <ActionButton {...button} />
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  bar: { paddingVertical: 10, paddingHorizontal: 16, backgroundColor: colors.white },
}));
