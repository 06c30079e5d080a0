import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomModal } from '@/ui/controls/CustomModal';
import { SubscriptionData } from './SubscriptionData';

const MARGIN = 12;

/** A reminder's card at the bottom edge. Neither the backdrop nor the back key closes it. */
export function ReminderSheet({
  isOpen,
  ...card
}: ComponentProps<typeof SubscriptionData> & { isOpen: boolean }) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <CustomModal isVisible={isOpen} animation="slide">
      <View style={{ flexShrink: 1, padding: MARGIN, marginTop: top, marginBottom: bottom }}>
        <SubscriptionData {...card} />
      </View>
    </CustomModal>
  );
}
