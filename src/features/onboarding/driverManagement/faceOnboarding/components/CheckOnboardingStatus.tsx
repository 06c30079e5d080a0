/*
 * Follows a driver's facial onboarding through the status hook and shows one of two views. Until
 * the hook reports that it is done, there is a spinner with a request to wait; after that come the
 * status, its text, any remarks and a button that leads home.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { DriverOnboardingStatus } from '@/core/records/driver';
import { StatusAnimation } from '@/ui/media/StatusAnimation';
import { Typography } from '@/ui/text/Typography';
import { withOneCapital } from '@/ui/text/textCase';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useOnboardingStatus } from '../hooks/useOnboardingStatus';
import { BottomButton } from './BottomButton';

/**
 * Keyed by the status type, so a status added there doesn't compile until it has a text here.
 */
const OUTCOMES: Record<DriverOnboardingStatus, string> = {
  success: 'Successfully onboarded',
  failed: 'Failed to onboard',
  pending: 'Onboarding in progress',
  started: 'Onboarding in progress',
};

export function CheckOnboardingStatus({
  driverId,
  onHomePress,
}: {
  driverId: string;
  onHomePress: () => void;
}) {
  const { colors } = useAppTheme();
  const { status, remarks, isDone } = useOnboardingStatus(driverId);

  // This view has no button: the way home is offered once the hook is done.
  if (!isDone) {
    return (
      <>
        <View style={styles.middle}>
          <Typography semiBold size={22} style={styles.centred}>
            Driver Facial Onboarding in Progress
          </Typography>
          <ActivityIndicator size="large" color={colors.primary} />
        </View>
        <Typography size={15} color="muted_text" style={[styles.centred, styles.note]}>
          {' Please wait and do not press back button or close the app'}
        </Typography>
      </>
    );
  }

  // Done doesn't have to mean success or failure. If the status is still pending or started, the
  // pending animation appears with the text for progress. The key mounts a new animation when the
  // status changes, instead of handing the new status to the running one. Failure has a plain icon
  // in its place.
  return (
    <>
      <View style={styles.middle}>
        <Typography semiBold size={22}>{`Status: ${withOneCapital(status)}`}</Typography>
        {status === 'failed' ? (
          <MaterialCommunityIcons name="close-circle" size={100} color={colors.ortexRed} />
        ) : (
          <StatusAnimation key={status} status={status === 'success' ? 'success' : 'pending'} size={140} />
        )}
        <Typography size={18}>{OUTCOMES[status]}</Typography>
        {remarks ? (
          <Typography semiBold size={16} color="ortexRed" style={styles.centred}>
            {remarks}
          </Typography>
        ) : null}
      </View>
      <BottomButton label="Home" onPress={onHomePress} />
    </>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 24 },
  centred: { textAlign: 'center' },
  note: { padding: 24 },
});
