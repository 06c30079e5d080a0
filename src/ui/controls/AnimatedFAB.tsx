import { type AnimatedFABProps, AnimatedFAB as KitAnimatedFAB } from 'react-native-paper';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useAnimatedFAB } from './AnimatedFABProvider';

export function AnimatedFAB({ style, ...props }: Omit<AnimatedFABProps, 'extended'>) {
  const { isExtended } = useAnimatedFAB();
  const { colors } = useAppTheme();
  const styles = useStyles();
  // The kit measures its label once: another language starts it anew.
  return (
    <KitAnimatedFAB
      key={props.label}
      color={colors.white}
      {...props}
      extended={isExtended}
      style={[styles.fab, style]}
    />
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  fab: { position: 'absolute', right: 16, bottom: 16, backgroundColor: colors.primary },
}));
