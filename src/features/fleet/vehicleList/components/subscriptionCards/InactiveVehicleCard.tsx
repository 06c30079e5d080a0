/*
 * Shows a vehicle whose subscription is inactive or suspended, and opens a dialog about managing
 * subscriptions when pressed. LapsedCard draws the frame, while this component picks the wording
 * for the status and holds whether the dialog is open.
 */
import { useState } from 'react';
import { lazyPart } from '@/core/navigation/lazyScreen';
import { useCanManageVehicles } from '@/features/customers/subscriptions/hooks/useCanManageVehicles';
import { useTranslation } from '@/i18n';
import { toUpperCase } from '@/i18n/letterCase';
import { CustomModal } from '@/ui/controls/CustomModal';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { LapsedCard } from './LapsedCard';

const InactiveVehicleModal = lazyPart(
  async () => (await import('./InactiveVehicleModal')).InactiveVehicleModal,
);

/**
 * The keys also serve as the type of the `status` prop, so a key added here widens what the card
 * accepts, and LapsedCard must accept it too.
 */
const LOOKS = {
  inactive: { title: 'Subscription Temporarily Deactivated', chip: 'Safe Custody', opacity: 0.1 },
  suspended: { title: 'Subscription suspended', chip: 'Suspended', opacity: 0.2 },
} as const;

export function InactiveVehicleCard({
  vehicleId,
  status,
}: {
  vehicleId: string;
  status: keyof typeof LOOKS;
}) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const { title, chip, opacity } = LOOKS[status];
  // Without this right `onPress` stays undefined, which makes LapsedCard disable its press, so the
  // dialog has no way to open.
  const canManageVehicles = useCanManageVehicles();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <LapsedCard
        vehicleId={vehicleId}
        status={status}
        title={<Typography semiBold>{title}</Typography>}
        chipText={toUpperCase(t(chip))}
        color={colors.muted_text}
        opacity={opacity}
        onPress={canManageVehicles ? () => setOpen(true) : undefined}
      />
      <CustomModal isVisible={isOpen} animation="fade" onBackdropPress={close} onBackButtonPress={close}>
        <InactiveVehicleModal closeModal={close} />
      </CustomModal>
    </>
  );
}
