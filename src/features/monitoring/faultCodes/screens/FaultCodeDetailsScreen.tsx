/*
 * Shows everything known about one fault code, whether it was opened from a row or from a pushed
 * notification. The notification is looked up first, then merged with the route's parameters by
 * `readShownFault`, and the resulting entity id leads to the alert's entity data. Until there is
 * something to show, a notice takes the place of the details.
 */
import { StyleSheet, View } from 'react-native';
import { toTitleCase } from '@/core/format/text';
import { useAlertEntity } from '@/features/data/entity/hooks/useAlertEntity';
import { usePushedNotification } from '@/features/monitoring/alerts/hooks/usePushedNotification';
import { AccountName } from '@/features/monitoring/health/components/details/AccountName';
import { DetailsFrame } from '@/features/monitoring/health/components/details/DetailsFrame';
import { DetailsNotice } from '@/features/monitoring/health/components/details/DetailsNotice';
import { Fact } from '@/features/monitoring/health/components/details/Fact';
import { Headline } from '@/features/monitoring/health/components/details/Headline';
import { List } from '@/features/monitoring/health/components/details/List';
import { Rule } from '@/features/monitoring/health/components/details/Rule';
import { SeverityText } from '@/features/monitoring/health/components/SeverityText';
import { getHealthSeverity } from '@/features/monitoring/health/severity';
import { useTranslation } from '@/i18n';
import { ConfigText } from '@/ui/text/ConfigText';
import { Typography } from '@/ui/text/Typography';
import { AlertHeader } from '../components/AlertHeader';
import { FaultFacts } from '../components/FaultFacts';
import { VehiclePlate } from '../components/VehiclePlate';
import { useIsDtcDataVisibityHook } from '../hooks/useIsDtcDataVisibityHook';
import { readShownFault } from '../readShownFault';
import type { FaultCodeDetailsParams } from '../types';

/** One fault code in full. Table rows, notifications and links open it. */
export function FaultCodeDetailsScreen({ params }: { params: FaultCodeDetailsParams }) {
  const { t } = useTranslation();
  const { allowedFields } = useIsDtcDataVisibityHook();
  const { notification, isFetching, tryAgain } = usePushedNotification(params.notificationId);
  // The notification's data take precedence: its first code is used before `params.dtcInfo`, and
  // that before the tapped row. The result is undefined if there is no code, no notification data
  // and no vehicle id.
  const fault = readShownFault(params, notification);
  // This hook has to run before the early return below, as React needs the same hooks on every
  // render; hence the optional access to a fault that may not exist yet.
  const entityData = useAlertEntity(fault?.entityId);
  // Fetching is checked even when the parameters alone yield a fault, because the notification may
  // replace the code, vehicle or time taken from them.
  if (isFetching || !fault) {
    return (
      <>
        <AlertHeader />
        <DetailsNotice isWaiting={isFetching} tryAgain={tryAgain} />
      </>
    );
  }

  // These may all be missing, since a fault can be known by its vehicle alone. The headline
  // appears if there is a description or a recognised severity, and causes also need to be among
  // the allowed fields.
  const { code, severity_level, description, symptoms, causes } = fault.info;
  return (
    <DetailsFrame
      entityId={fault.entityId}
      driverIds={entityData.driver_ids}
      header={<AlertHeader faultCode={code} />}
    >
      <View style={styles.top}>
        <View style={styles.owner}>
          <VehiclePlate dataVehicleId={fault.vehicleId} vehicle_tag={fault.plate} />
          <AccountName entityData={entityData} displayName={fault.accountName} />
          {fault.model ? <Typography>{fault.model}</Typography> : null}
        </View>
        <SeverityText
          health_status={severity_level ?? undefined}
          severity={getHealthSeverity(severity_level)}
        />
      </View>
      <FaultFacts fault={fault} />
      <Rule />
      {description || getHealthSeverity(severity_level) ? (
        <Headline health_status={severity_level}>{toTitleCase(description, true)}</Headline>
      ) : null}
      <List heading="Symptoms" data={symptoms} />
      {allowedFields.includes('causes') && <List heading="Causes" data={causes} />}
      {fault.time ? (
        <Fact label={t('Set At')}>
          <ConfigText.Date>{fault.time}</ConfigText.Date>
        </Fact>
      ) : null}
    </DetailsFrame>
  );
}

/**
 * `owner` takes the width that the severity text beside it leaves over.
 */
const styles = StyleSheet.create({
  top: { flexDirection: 'row', gap: 10 },
  owner: { flex: 1, gap: 4 },
});
