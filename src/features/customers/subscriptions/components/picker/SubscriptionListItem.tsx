/*
 * Draws one row of the picker: a box with the vehicle's label, or "--" if it has none, and the
 * item's status if there is one. The tick is read from the id list in the store. A press
 * dispatches the wanted state with the row's id, and the box follows when that list changes.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { useTarget } from '@/features/customers/subscriptions/hooks/useTarget';
import { getRowId, getRowLabel, type PickerType } from '@/features/customers/subscriptions/pickerRows';
import { selectManageVehicles, setUpdateList } from '@/features/customers/subscriptions/state/subscriptions';
import { getStatusLabel } from '@/features/customers/subscriptions/statuses';
import type { SubscriptionItem } from '@/features/customers/subscriptions/types';
import { useTranslation } from '@/i18n';
import { CheckBox } from '@/ui/controls/CheckBox';
import { Typography } from '@/ui/text/Typography';

export function SubscriptionListItem({ data, type }: { data: SubscriptionItem; type: PickerType }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { isGenset } = useTarget();
  // Worked out from the item and the picker type. The same id reads and writes the tick; a
  // different one on either side would part the box from its selection.
  const id = getRowId(data, type);
  // A row without an id counts as unticked. The selector gives a boolean, so a change to the list
  // makes it rerender just the rows whose own answer changed.
  const isTicked = useSelector(
    (state: AppState) => id !== undefined && selectManageVehicles(state).list.includes(id),
  );
  return (
    <View testID="picker-row" style={styles.row}>
      <View style={styles.box}>
        <CheckBox
          title={getRowLabel(data, isGenset) || '--'}
          value={isTicked}
          onValueChange={(shouldEnable) => dispatch(setUpdateList({ shouldEnable, vehicleId: id }))}
        />
      </View>
      {data.status ? (
        <Typography size={12} color="muted_text">
          {t(getStatusLabel(data.status))}
        </Typography>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 40 },
  box: { flex: 1, overflow: 'hidden' },
});
