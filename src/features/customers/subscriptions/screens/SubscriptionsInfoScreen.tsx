/*
 * Keeps the selected status labels in local state and shares them and their setter through
 * `SubsContext`, so that the counts and the list work on one selection. It starts empty with each
 * mount.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SubsCount } from '../components/list/SubsCount';
import { SubsList } from '../components/list/SubsList';
import { SubsContext } from '../hooks/useSubsContext';
import type { SubscriptionStatus } from '../types';

/** All subscriptions of the current account. Their module is one of the root's. */
export function SubscriptionsInfoScreen() {
  const [selectedLabels, setSelectedLabels] = useState<readonly SubscriptionStatus[]>([]);
  return (
    <SubsContext value={{ selectedLabels, setSelectedLabels }}>
      <View style={styles.screen}>
        <SubsCount />
        <SubsList />
      </View>
    </SubsContext>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
