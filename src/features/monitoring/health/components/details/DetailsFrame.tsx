import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useTokenInConfig } from '@/core/config/ConfigProvider';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { DriverModal } from '@/features/data/drivers/components/DriverModal';
import { createDriverModule } from '@/features/data/drivers/module';
import { ShareDetails } from '@/features/shared/sharing/components/ShareDetails';
import { useShareEntry } from '@/features/shared/sharing/hooks/useShareEntry';
import { type BottomAction, BottomActions } from '@/ui/controls/BottomActions';
import { CustomModal } from '@/ui/controls/CustomModal';

interface DetailsFrameProps {
  entityId?: string;
  /** Who drove at the time. */
  driverIds?: readonly string[] | null;
  /** Stays above the page, and is part of its picture. */
  header?: ReactNode;
  children: ReactNode;
}

/** The page of a finding or a fault code, with the bar that shares it and calls its driver. */
export function DetailsFrame({ entityId, driverIds, header, children }: DetailsFrameProps) {
  // A link can open the page before the drawer, which otherwise brings the drivers.
  const [modules] = useState(() => [createDriverModule()]);
  const { share, shareHandler } = useShareEntry();
  const [isCalling, setCalling] = useState(false);
  // Both actions need a session, which a link does without.
  const isSignedIn = Boolean(useTokenInConfig());
  const hideDrivers = () => setCalling(false);

  const sharing: BottomAction = { label: 'share', icon: 'share-variant', onPress: share };
  const calling: BottomAction = {
    label: 'call driver',
    icon: 'phone-outline',
    onPress: () => setCalling(true),
  };

  return (
    <ModuleLoader modules={modules}>
      {driverIds?.length ? (
        <CustomModal
          isVisible={isCalling}
          animation="slide"
          onBackdropPress={hideDrivers}
          onBackButtonPress={hideDrivers}
        >
          <DriverModal driverIds={driverIds} />
        </CustomModal>
      ) : null}
      <ShareDetails entityId={entityId} shareHandler={shareHandler}>
        {header}
        <ScrollView contentContainerStyle={styles.page}>{children}</ScrollView>
      </ShareDetails>
      {isSignedIn && <BottomActions actions={driverIds?.length ? [calling, sharing] : [sharing]} />}
    </ModuleLoader>
  );
}

const styles = StyleSheet.create({ page: { gap: 12, padding: 20 } });
