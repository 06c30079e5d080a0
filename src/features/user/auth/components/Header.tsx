import { Image } from 'expo-image';
import { StatusBar, StyleSheet } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { isOrtexBuild, isZeltBuild } from '@/core/env/variants';
import { getLogos } from '@/ui/media/logos';
import { isPartnerBuild } from '../partnerFlags';

/** Scrolled this far, the logo has its smallest size. */
const SCROLL_END = 100;

/** The logo on top of the form. It shrinks and moves along while the form scrolls. */
export function Header({ scrollY }: { scrollY: SharedValue<number> }) {
  const { bigRequired, hex } = getLogos();
  const shrinking = useAnimatedStyle(() => ({
    transform: [
      { translateY: interpolate(scrollY.get(), [0, SCROLL_END], [0, SCROLL_END], 'clamp') },
      { scale: interpolate(scrollY.get(), [0, SCROLL_END], [1, 0.5], 'clamp') },
    ],
  }));

  return (
    <Animated.View style={[styles.block, shrinking]}>
      <StatusBar barStyle={isOrtexBuild ? 'dark-content' : 'light-content'} />
      <Image source={isPartnerBuild ? bigRequired : hex} contentFit="contain" style={styles.logo} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  block: { height: isZeltBuild ? 110 : 170, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 220, height: 60 },
});
