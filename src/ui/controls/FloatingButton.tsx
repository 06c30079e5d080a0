import { FAB, type FABProps } from 'react-native-paper';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** In the lower right corner. Apart from the buttons that don't float, so that those don't load the kit's. */
export function FloatingButton({ style, ...props }: FABProps) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  return <FAB {...props} color={colors.white} style={[styles.button, style]} />;
}

const useStyles = makeThemedStyles(({ colors }) => ({
  button: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    margin: 10,
    backgroundColor: colors.primary,
    elevation: 3,
  },
}));
