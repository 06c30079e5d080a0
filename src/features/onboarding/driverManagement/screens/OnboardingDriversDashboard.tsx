/*
 * Shows one status card for each kind of driver list, pending, unverified and onboarded, with the
 * button for a new driver beside them. Whenever the dashboard gains focus it resets the creation
 * of a driver in the store, so that what an earlier creation left there doesn't linger.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { resetCreateDriver } from '@/features/data/drivers/state/visionDriver';
import { AnimatedFABProvider } from '@/ui/controls/AnimatedFABProvider';
import { NewDriverButton } from '../components/NewDriverButton';
import { OnboardingStatusCard } from '../components/OnboardingStatusCard';

function VtDriversDashboard() {
  const dispatch = useDispatch();
  // `void` drops what dispatch returns: an effect may return only a cleanup function or nothing.
  useFocusEffect(useCallback(() => void dispatch(resetCreateDriver()), [dispatch]));
  return (
    <>
      <ScrollView contentContainerStyle={styles.cards}>
        <OnboardingStatusCard type="pending" />
        <OnboardingStatusCard type="unverified" />
        <OnboardingStatusCard type="onboarded" />
      </ScrollView>
      <NewDriverButton isFAB />
    </>
  );
}

/** How far an account with cameras has come with its drivers' faces. */
export function OnboardingDriversDashboard() {
  return (
    <AnimatedFABProvider>
      <VtDriversDashboard />
    </AnimatedFABProvider>
  );
}

const styles = StyleSheet.create({ cards: { gap: 12, padding: 12, paddingBottom: 80 } });
