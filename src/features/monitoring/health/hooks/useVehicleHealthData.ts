/*
 * Gathers the details of one finding from the route's params, an opened push and the vehicle's
 * stored record. The params and the push are read first; they settle the finding and the vehicle.
 * The live hook then fetches that vehicle where needed, and its result fills the gaps that the
 * first two leave.
 */
import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { useCurrentVehicleId, useVehicleValue } from '@/core/store/selectors';
import { useAlertEntity } from '@/features/data/entity/hooks/useAlertEntity';
import { usePushedNotification } from '@/features/monitoring/alerts/hooks/usePushedNotification';
import { getAlgorithmName } from '../algorithms';
import { getFindingEntityId, getNamedVehicleId, readFinding } from '../readFinding';
import { useVehicleLiveDataHook } from './useVehicleLiveDataHook';

/** All that the health details show; what the opener doesn't tell of the particulate filter, the vehicle does. */
export function useVehicleHealthData() {
  const navigation = useNavigation<NavigationProp<RouteParamList, 'VehicleHealthDetailsScreen'>>();
  const { params = {} } = useRoute<RouteProp<RouteParamList, 'VehicleHealthDetailsScreen'>>();
  const { notification, isFetching, tryAgain } = usePushedNotification(params.notificationId);
  const pushed = notification?.notificationData;
  const isDPF = Boolean(params.dpf || params.isDPF);
  // A bare filter flag may yield no finding, so a name alone stands in, which the live result can
  // fill.
  const finding = readFinding(params, pushed) ?? (isDPF ? { name: params.algo_name } : undefined);

  const namedVehicleId = getNamedVehicleId(params, pushed);
  const currentVehicleId = useCurrentVehicleId();
  const vehicleId = namedVehicleId || currentVehicleId;
  const tag = useVehicleValue('tag', vehicleId);
  const accountName = useVehicleValue('account_name', vehicleId);
  // Read for the named vehicle only; the vehicle in focus isn't used as a substitute here, unlike
  // for the tag and account name.
  const bulletin = useVehicleValue('health_algos.aid.algos.aid_dpf_bulletin', namedVehicleId);
  const { live, isRefreshing } = useVehicleLiveDataHook({
    isDPF,
    isLinked: Boolean(params.dataFromLinking) && (params.algo_name === 'dpf' || params.algo_name === 'aid'),
    vehicleId: namedVehicleId,
    accountId: params.accountId,
  });
  // Comes after the live hook, because the filter's time is the last resort for the id.
  const entityId = getFindingEntityId(params, pushed, live.time);
  const entityData = useAlertEntity(entityId);

  const title = getAlgorithmName(finding?.name);
  // Setting params renders the screen again, but the title is a plain string, so an unchanged one
  // doesn't run this twice.
  useEffect(() => {
    if (title) navigation.setParams({ name: title });
  }, [navigation, title]);

  // A health of 0 is a real verdict and an empty list a real answer, so ?? keeps both, while ||
  // also replaces an empty message or plate. The live severity is taken only when the finding has
  // no status: a finding of status 1 without a word mustn't borrow "major" from the live result.
  return {
    isWaiting: isFetching || isRefreshing,
    tryAgain,
    isDPF,
    vehicleId,
    entityId,
    entityData,
    account_name: notification?.account_name || accountName || params.displayName,
    bulletin: bulletin || undefined,
    finding: finding && {
      ...finding,
      plate: finding.plate || tag,
      health_status: finding.health_status ?? live.health_status,
      severity: finding.severity || (finding.health_status === undefined ? live.severity : undefined),
      message: finding.message || live.message,
      symptoms: finding.symptoms ?? live.symptoms,
      causes: finding.causes ?? live.causes,
      time: finding.time || live.time,
    },
  };
}
