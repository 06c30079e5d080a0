import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionButton } from '@/ui/controls/ActionButton';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

/** The white bar with which each step of the onboarding ends. */
export function BottomButton(button: ComponentProps<typeof ActionButton>) {
  const styles = useStyles(useSafeAreaInsets().bottom);
  return (
    <View style={styles.bar}>
      <ActionButton {...button} />
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  bar: {
    paddingTop: 10,
    paddingHorizontal: 16,
    paddingBottom: (inset: number) => inset + 10,
    backgroundColor: colors.white,
  },
}));
