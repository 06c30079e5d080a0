/*
 * Chooses the advice for a finding by its algorithm and frames it with a heading and a rule. The
 * finding comes in as props, but the soot load is read from the stored vehicle and joined to it.
 * The resulting subject then decides three things: whether there is a section, whether it has a
 * heading and what its body is.
 */
import { StyleSheet, View } from 'react-native';
import { useVehicleValue } from '@/core/store/selectors';
import { type AdviceSubject, hasAdviceHeading, hasAdviceSection } from '@/features/monitoring/health/advice';
import { Typography } from '@/ui/text/Typography';
import { Heading } from '../details/Heading';
import { Rule } from '../details/Rule';
import { FRPRecommendedAction } from './FRPRecommendedAction';
import { RecommendedActionBySoot } from './RecommendedActionBySoot';
import { RecommendedActionMajor } from './RecommendedActionMajor';

const MINOR = 1;
const MAJOR = 2;

function getRecommendedActions({ algoName, health, sootStatus, frpType, AID_BULLETIN }: AdviceSubject) {
  switch (algoName) {
    case 'dpf':
      // Health 0, 1 and 3 all go by the soot load; only 2 has advice of its own.
      return health === MAJOR ? (
        <RecommendedActionMajor />
      ) : (
        <RecommendedActionBySoot health={health} sootStatus={sootStatus ?? undefined} />
      );
    case 'frp':
      // Any other health, such as 0 or 3, has no checks to list.
      return health === MINOR || health === MAJOR ? <FRPRecommendedAction frpType={frpType} /> : null;
    case 'aid':
      return AID_BULLETIN ? <Typography>{AID_BULLETIN}</Typography> : null;
    default:
      return null;
  }
}

interface RecommendedActionsProps extends Partial<Omit<AdviceSubject, 'sootStatus'>> {
  vehicleID?: string | null;
}

/** What the driver should do about a finding. */
export function RecommendedActions({ vehicleID, health = 0, ...finding }: RecommendedActionsProps) {
  // Turns an empty record into undefined, so that the status below is undefined too and means an
  // unknown load.
  const soot = useVehicleValue('state_params.dpf_soot_loading', vehicleID) || undefined;
  const subject = { ...finding, health, sootStatus: soot?.status };
  // Without the vehicle's record the soot load is unknown, not low.
  const isHeld = Boolean(useVehicleValue('id', vehicleID));
  // A dpf finding of health 2 can be shown before the vehicle's record is there, because its
  // advice doesn't use the load.
  const dependsOnSoot = finding.algoName === 'dpf' && health !== MAJOR;
  if (!hasAdviceSection(subject) || (dependsOnSoot && !isHeld)) return null;
  return (
    <View style={styles.section}>
      {hasAdviceHeading(subject) && <Heading title="recommendation" />}
      <Rule />
      {getRecommendedActions(subject)}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 10, marginTop: 3 } });
