import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { isE2eTestRun } from '@/core/env/variants';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

const BOB = { reach: 2.5, duration: 800, iterations: 10 };

/** The top of a sheet with a chevron, which bobs for a while to say that the sheet can be pulled up. */
export function Handle({ disableAnimation = false }: { disableAnimation?: boolean }) {
  const styles = useStyles();
  const [translateY] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (disableAnimation || isE2eTestRun) return;
    const moveTo = (toValue: number) =>
      Animated.timing(translateY, { toValue, duration: BOB.duration, useNativeDriver: true });
    const bobbing = Animated.loop(Animated.sequence([moveTo(BOB.reach), moveTo(-BOB.reach)]), {
      iterations: BOB.iterations,
      resetBeforeIteration: false,
    });
    bobbing.start();
    return () => bobbing.stop();
  }, [disableAnimation, translateY]);

  return (
    <View style={styles.strip}>
      <Animated.View style={[styles.chevron, { transform: [{ translateY }] }]}>
        <View style={[styles.bar, { transform: [{ rotate: '-20deg' }] }]} />
        <View style={[styles.bar, { transform: [{ rotate: '20deg' }] }]} />
      </Animated.View>
    </View>
  );
}

export const renderHeader = () => <Handle disableAnimation />;

const useStyles = makeThemedStyles(({ colors }) => ({
  strip: {
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: colors.paleWhite,
  },
  chevron: { flexDirection: 'row', justifyContent: 'center', width: 30 },
  bar: { width: 17, height: 4, marginHorizontal: -2, borderRadius: 2, backgroundColor: colors.primary },
}));
