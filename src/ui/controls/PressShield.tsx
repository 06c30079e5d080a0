import { useEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { pressShield, shieldFromSecondTap } from './secondTap';

/** An invisible layer above a window's content: the app's own, and that of each modal. */
export function PressShield() {
  const isUp = useSyncExternalStore(pressShield.subscribe, pressShield.isUp);
  return isUp ? <View collapsable={false} style={[StyleSheet.absoluteFill, styles.layer]} /> : null;
}

/** For whatever covers the screen: shields it when it comes, and what it uncovers when it goes. */
export function useShieldedAppearance(isVisible: boolean): void {
  useEffect(() => {
    if (!isVisible) return;
    shieldFromSecondTap();
    return shieldFromSecondTap;
  }, [isVisible]);
}

const styles = StyleSheet.create({
  // Android's gestures reach through whatever has no background at all.
  layer: { backgroundColor: '#00000001' },
});
