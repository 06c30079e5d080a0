/*
 * Draws one fault as a pressable table row and opens its details. The description isn't part of
 * the fault: it is looked up in `dtcs.dtcInfo` by code and manufacturer, and dashes stand in until
 * it is found. The column widths come from `useTableStyles`, which the table's header uses as
 * well.
 */
import { View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { useDispatch } from 'react-redux';
import { navigate } from '@/core/navigation/navigation';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useCurrentVehicleField } from '@/features/data/vehicle/hooks/useCurrentVehicleField';
import { HealthIcon } from '@/features/monitoring/health/components/HealthIcon';
import { getStandardDateString } from '@/ui/dates/standardDates';
import { Typography } from '@/ui/text/Typography';
import { findInfo } from '../matchInfo';
import { setCurrentDtcCode } from '../state/actions';
import type { ListedFault } from '../types';
import { useTableStyles } from './useTableStyles';

/** The description of a row. It is searched for when descriptions arrive, not at every live position. */
export function useDtcInfoForCode(fault: ListedFault, manufacturer?: string) {
  // Without stored descriptions the result is empty, and the row still renders. With them,
  // `findInfo` first tries the full key: '100-18@0' of maker 'M' is looked up as '100-18@0+M', and
  // looser matches come after that.
  const store = useStateAtPath('dtcs.dtcInfo');
  return store && findInfo(store, fault, manufacturer);
}

export function FaultCodeTableRow({ code, manufacturer }: { code: ListedFault; manufacturer: string }) {
  const dispatch = useDispatch();
  const styles = useTableStyles();
  const vehicleId = useCurrentVehicleId();
  const accountName = useCurrentVehicleField('account_name');
  const dtcInfo = useDtcInfoForCode(code, manufacturer);
  // `t` wins; a missing or zero `t` falls back to `timestamp`.
  const timestamp = code.t || code.timestamp;

  // The parameters are a snapshot from the moment of the press. `dtcInfo` may still be undefined
  // then, and a description that arrives later doesn't change them.
  function openDetails() {
    // Dispatched before navigating, so that the store is told of the current code before the
    // details are opened.
    dispatch(setCurrentDtcCode(code, manufacturer));
    navigate('FaultCodeTabsNavigator', { dtcInfo, code, accountName, vehicleId, timestamp });
  }

  // In the last cell, `replace` with a string pattern changes just the first ', ', which breaks
  // the date text over the two lines that the cell allows.
  return (
    <TouchableRipple testID="fault-row" role="button" onPress={openDetails}>
      <View style={styles.row}>
        <View style={styles.status}>
          {dtcInfo?.severity_level ? (
            <HealthIcon health_status={dtcInfo.severity_level} />
          ) : (
            <Typography>-</Typography>
          )}
        </View>
        <Typography semiBold size={13} style={styles.code}>
          {code.code || code.displayCode || '--'}
        </Typography>
        <Typography size={13} numberOfLines={3} style={styles.issue}>
          {dtcInfo?.description || '-'}
        </Typography>
        <Typography size={12} numberOfLines={2} style={styles['set on']}>
          {getStandardDateString(timestamp).replace(', ', ',\n')}
        </Typography>
      </View>
    </TouchableRipple>
  );
}
