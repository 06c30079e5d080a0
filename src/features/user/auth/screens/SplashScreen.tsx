import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { ActivityIndicator, Animated, StatusBar, StyleSheet, View } from 'react-native';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { isE2eTestRun, isOrtexBuild, isZeltBuild } from '@/core/env/variants';
import { Later } from '@/ui/controls/Later';
import { getLogos } from '@/ui/media/logos';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { isPartnerBuild } from '../partnerFlags';
import { routeAtStart } from '../routeAtStart';

const LOGO_SIZE = isZeltBuild
  ? { width: 180, height: 90, marginBottom: 5 }
  : { width: 80, height: 80, marginBottom: 30 };

/** Stands while a starting app finds out who is there. */
export function SplashScreen() {
  const analytics = useMixpanel();
  const { colors } = useAppTheme();

  useEffect(() => {
    void routeAtStart(analytics);
  }, [analytics]);

  return (
    <View style={[styles.screen, { backgroundColor: isPartnerBuild ? colors.background : colors.main }]}>
      <StatusBar barStyle={isOrtexBuild ? 'dark-content' : 'light-content'} />
      {/* A session that was checked by now leads on at once. */}
      <Later>
        {() => (
          <>
            <PulsingLogo />
            <ActivityIndicator size="small" color={isPartnerBuild ? colors.primary : colors.white} />
          </>
        )}
      </Later>
    </View>
  );
}

/** Grows and shrinks once in two seconds; automated runs wait for screens to be still. */
function PulsingLogo() {
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (isE2eTestRun) return;
    const growTo = (toValue: number) =>
      Animated.timing(scale, { toValue, duration: 1000, useNativeDriver: true });
    const pulse = Animated.loop(Animated.sequence([growTo(1.1), growTo(1)]));
    pulse.start();
    return () => pulse.stop();
  }, [scale]);
  return (
    <Animated.View style={[LOGO_SIZE, { transform: [{ scale }] }]}>
      <Image source={getLogos().small} contentFit="contain" style={styles.logo} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  logo: { flex: 1 },
});
