import { useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';

/** A notification's filling is read from its entity, that of a vehicle's tab from the tab's list. */
export type FillingSource = 'notification' | 'route';

/** The amount that was logged for a filling alert, as it is stored. */
export const useFillingValue = (alertId: string | undefined, source: FillingSource) =>
  useSelector(({ entity, fuel }: AppState) => {
    if (!alertId) return undefined;
    const alert =
      source === 'notification'
        ? entity?.hashedEntities[alertId]?.entity_details
        : fuel?.fuelInfo?.fuel_alerts?.find(({ id }) => id === alertId);
    return alert?.actual_filling?.value;
  });
