/*
 * Shows one finding in full, inside a loader for the vehicle module. `useVehicleHealthData`
 * supplies the finding and what surrounds it, such as the vehicle and the account; until there is
 * a finding, a notice takes the page's place. Two sections are conditional: the filter appears
 * just for `isDPF`, and the causes just where the configuration of the user's type allows them.
 */
import { View } from 'react-native';
import { ALL_SUMMARY_FIELDS, useUserTypeFeatureConfig } from '@/core/config/useUserTypeFeatureConfig';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { createVehicleModule } from '@/features/data/vehicle/module';
import { useTranslation } from '@/i18n';
import { Plate } from '@/ui/text/Plate';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { DPFFilter } from '../components/DPFFilter';
import { AccountName } from '../components/details/AccountName';
import { DetailsFrame } from '../components/details/DetailsFrame';
import { DetailsNotice } from '../components/details/DetailsNotice';
import { Headline } from '../components/details/Headline';
import { List } from '../components/details/List';
import { Rule } from '../components/details/Rule';
import { TimeStamp } from '../components/details/TimeStamp';
import { RecommendedActions } from '../components/recommendedActions/RecommendedActions';
import { SeverityText } from '../components/SeverityText';
import { useVehicleHealthData } from '../hooks/useVehicleHealthData';
import { getStatusOfWord } from '../severity';

/** What the user's type may read of a finding. */
export function useVehicleHealthSummaryDataViewHook() {
  // A type without a configured list may read all summary fields, so a missing configuration hides
  // nothing.
  const { predictiveAlerts } = useUserTypeFeatureConfig();
  return { allowedFieldsSummary: predictiveAlerts?.summary?.allowed_fields ?? ALL_SUMMARY_FIELDS };
}

/** One finding: what is wrong, how bad it is, and what to do. Cards, notifications and links open it. */
export const VehicleHealthDetailsScreen = () => (
  // A link can open the page before the drawer, which otherwise brings the vehicles.
  <ModuleLoader modules={[createVehicleModule()]}>
    <HealthDetails />
  </ModuleLoader>
);

/**
 * A component of its own, so that its hooks run below `ModuleLoader` and not in the component that
 * renders it.
 */
function HealthDetails() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { isWaiting, tryAgain, finding, isDPF, vehicleId, entityId, entityData, account_name, bulletin } =
    useVehicleHealthData();
  // Has to stay above the early return, because React needs the same hooks in the same order on
  // each render.
  const { allowedFieldsSummary } = useVehicleHealthSummaryDataViewHook();
  if (isWaiting || !finding) return <DetailsNotice {...{ isWaiting, tryAgain }} />;

  // A finding may have a word but no status. `SeverityText` then gets the status of the word:
  // "Major" gives 2, and an empty word gives 4, one beyond the scale. `Headline` and
  // `RecommendedActions` get the status as it is, possibly undefined.
  const { name, health_status, severity = '', message, symptoms, causes, frpType, plate, time } = finding;
  return (
    <DetailsFrame entityId={entityId} driverIds={entityData.driver_ids}>
      <View style={styles.owner}>
        <Plate plate={plate} />
        <AccountName entityData={entityData} displayName={account_name} />
      </View>
      <View style={styles.status}>
        <SeverityText health_status={health_status ?? getStatusOfWord(severity)} severity={severity} />
        <TimeStamp time={time} />
      </View>
      <Rule />
      <Headline health_status={health_status}>{message && t(message.toLowerCase())}</Headline>
      {isDPF && <DPFFilter vehicleIdFromProps={vehicleId} customStyle={styles.soot} />}
      <RecommendedActions
        algoName={name}
        health={health_status}
        vehicleID={vehicleId}
        frpType={frpType}
        AID_BULLETIN={bulletin}
      />
      <List heading="symptoms" data={symptoms} />
      {allowedFieldsSummary.includes('causes') && <List heading="possible causes" data={causes} />}
    </DetailsFrame>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  owner: { gap: 5 },
  status: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  soot: { margin: 0, borderWidth: 1, borderColor: colors.border_color },
}));
