/*
 * Turns the record that a link was exchanged for into a screen and its params. The record's type
 * picks the screen, and useLinkRouting opens the result inside the modal navigator.
 */
import type { RouteParams } from '@/core/navigation/routeParams';
import type { EntityRecord } from '@/features/data/entity/types';

/** The screens of the modal navigator that links lead to. */
type LinkScreen = 'FaultCodeTabsNavigator' | 'VehicleHealthDetailsScreen' | 'AlertDetailsScreen';

/**
 * Indexing the mapped type by LinkScreen gives a union of pairs, so a screen combined with another
 * screen's params doesn't compile.
 */
type LinkDestination = {
  [Screen in LinkScreen]: {
    screen: Screen;
    params: NonNullable<RouteParams[Screen]>;
    /** The screen needs this vehicle in the store. */
    vehicleId?: string;
  };
}[LinkScreen];

/** The detail screen that shows what a link stands for. */
export function getDestination({ entity_id, entity_details }: EntityRecord): LinkDestination | undefined {
  if (!entity_details) return undefined;
  const { type, vehicle_id, vehicle_tag, timestamp } = entity_details;

  // Only the first fault code is passed on; a missing or empty dtc_info leaves dtcInfo undefined.
  if (type === 'dtc') {
    return {
      screen: 'FaultCodeTabsNavigator',
      params: {
        vehicleId: vehicle_id,
        dtcInfo: entity_details.dtc_info?.[0],
        vehicle_tag,
        manufacturer: entity_details.manufacturer ?? '',
        vehicle_model: entity_details.vehicle_model ?? '',
        timestamp,
      },
    };
  }
  if (type === 'algo_output') {
    const { algo_name, alerts, severity } = entity_details;
    return {
      screen: 'VehicleHealthDetailsScreen',
      params: {
        vehicleId: vehicle_id,
        plate: vehicle_tag,
        time: timestamp,
        dataFromLinking: true,
        entityId: entity_id,
        algo_name,
        alerts,
        severity,
      },
    };
  }
  // Every other type ends here, a missing one too. The vehicle's id stands outside params because
  // the caller uses it to fetch the vehicle.
  return { screen: 'AlertDetailsScreen', params: { data: entity_details }, vehicleId: vehicle_id };
}
