import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { useIsMarsolvUser } from '@/core/access/users';
import type { AlertLog } from '@/core/records/alert';
import { useUnits } from '@/core/units/UnitsProvider';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { useWidgetData } from '@/features/shared/widgets/hooks/useWidgetData';
import { alertDataProcessor } from '../alertDataProcessor';
import { findOwnRow } from '../details/alertRecord';
import { LOG_WIDGET } from '../list/widgetIds';
import { setAlertDetails } from '../state/actions';

/** Keeps the list's own row of the alert that is opened in the store, with its figures written out. */
export function useGetVTAlertsDataHook(alert: AlertLog): void {
  const dispatch = useDispatch();
  const rows = useWidgetData({ widgetId: LOG_WIDGET })?.output ?? [];
  const units = useUnits();
  const isGas = useVehicleFuel({ vehicleId: alert.vehicle_id }).energy === 'gas';
  const isInternalUser = useIsMarsolvUser();

  const keepRow = useEffectEvent(() => {
    if (rows.length === 0 && Object.keys(alert).length === 0) return;
    dispatch(setAlertDetails(alertDataProcessor(findOwnRow(rows, alert), units, isGas, isInternalUser)));
  });
  useEffect(() => keepRow(), []);
}
