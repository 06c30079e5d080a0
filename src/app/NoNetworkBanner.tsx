import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { findRoute } from '@/core/navigation/routeRegistry';
import { useCurrentScreen } from '@/core/navigation/useCurrentScreen';
import { onReachabilityChange } from '@/platform/network';
import type { Reachability } from '@/platform/network/types';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

export function NoNetworkBanner() {
  const [isReachable, setReachable] = useState<Reachability>(true);
  const { currentScreen } = useCurrentScreen();
  const { top } = useSafeAreaInsets();
  const styles = useStyles();

  useEffect(() => onReachabilityChange(setReachable), []);

  if (isReachable || findRoute(currentScreen)?.worksOffline) return null;
  return (
    <View style={[styles.strip, { paddingTop: top + 4 }]} accessibilityRole="alert">
      <Typography translate semiBold style={styles.text}>
        No Internet Connection
      </Typography>
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  strip: { alignItems: 'center', paddingBottom: 4, backgroundColor: colors.error },
  text: { color: colors.background },
}));
