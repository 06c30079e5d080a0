/*
 * Draws a small loading box over a dimmed backdrop while useLinkRouting does the work. It takes no
 * props: the hook reads the pending link from the store and navigates away itself.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useLinkRouting } from '../hooks/useLinkRouting';

/** Shown while a link is followed. */
export function LinkingScreen() {
  const { colors } = useAppTheme();
  // The wait for a link lasts as long as this screen is mounted; unmounting it discards a late
  // answer.
  useLinkRouting();

  return (
    <View style={styles.backdrop}>
      <View style={styles.box}>
        <ActivityIndicator size="small" color={colors.primary} />
        <Typography>Loading...</Typography>
      </View>
    </View>
  );
}

/**
 * The backdrop is 40% black and relies on the route's transparentModal presentation to show what
 * lies beneath.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 16,
    paddingHorizontal: 24,
    borderRadius: 12,
    backgroundColor: '#fff',
  },
});
