import { StyleSheet, View } from 'react-native';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { useShownDrawerRoute } from '@/core/navigation/shownDrawerRoute';

const Menu = lazyScreen('HandleSubscriptionMenu', () => import('./HandleSubscriptionMenu'));

/** Loads the menu with its screen, and drops it with its dialogs when that is left: the header itself stays mounted. */
export function SubscriptionMenuSlot() {
  const isShown = useShownDrawerRoute() === 'SubscriptionsInfoScreen';
  return <View style={styles.slot}>{isShown && <Menu />}</View>;
}

const styles = StyleSheet.create({
  slot: { width: 44, height: 48, alignItems: 'center', justifyContent: 'center' },
});
