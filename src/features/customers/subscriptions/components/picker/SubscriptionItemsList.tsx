/*
 * Shows a search field and, under it, one of four things: a spinner, a retry picture, an info box,
 * or the select-all box with the rows. The search hook supplies the rows and the flags that choose
 * between these. The ticks aren't held here: the select-all box and the rows read and change them
 * through the store.
 */
import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useSearchList } from '@/features/customers/subscriptions/hooks/useSearchList';
import { useTarget } from '@/features/customers/subscriptions/hooks/useTarget';
import type { PickerType } from '@/features/customers/subscriptions/pickerRows';
import {
  setSelectAllEnabled,
  toggleEnabledOnAllItems,
} from '@/features/customers/subscriptions/state/subscriptions';
import { getItemId } from '@/features/customers/subscriptions/subscriptionItem';
import { useTranslation } from '@/i18n';
import { AlertBox } from '@/ui/controls/AlertBox';
import { CheckBox } from '@/ui/controls/CheckBox';
import { SearchField } from '@/ui/controls/SearchField';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { ListWithPlaceholder } from '@/ui/lists/ListWithPlaceholder';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { SubscriptionListItem } from './SubscriptionListItem';

/**
 * Keyed by the picker type, so a new type doesn't compile until it has a text here.
 */
const EMPTY_TEXTS: Record<PickerType, string> = {
  active: 'No vehicles found in due or overdue',
  inactive: 'No vehicles found in suspended or safe custody',
};

/** The subscriptions that a dialog may pick from, with a search and a box for each. */
export function SubscriptionItemsList({ type = 'inactive' }: { type?: PickerType }) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const { target, noun } = useTarget();
  const { searchList, searchLoading, showEmptyImage, tryAgain, searchText, setSearchText } =
    useSearchList(type);

  // The order matters: a failure is tested before emptiness, so a failed search isn't reported as
  // "no vehicles found". Loading wins over both, as `rows` is drawn only once `searchLoading` is
  // false. An item without an id falls back on its index for its key.
  const rows = tryAgain ? (
    <EmptyStateInfographic hasFailed onTryAgain={tryAgain} />
  ) : showEmptyImage ? (
    <AlertBox type="info" text={EMPTY_TEXTS[type]} />
  ) : (
    <>
      <SelectAllButton type={type} />
      <ListWithPlaceholder
        data={searchList}
        keyExtractor={(item, index) => `individual-subscription-${getItemId(item) ?? index}`}
        renderItem={({ item }) => <SubscriptionListItem data={item} type={type} />}
      />
    </>
  );
  // The noun is put in before `t` gets the string, so each wording is a text of its own to
  // translate: a noun of "vehicle" asks for "Select vehicles".
  return (
    <>
      <View>
        <Typography size={15}>{t(`Select ${noun}s`)}</Typography>
        <Typography size={12} color="major" style={styles.info}>
          {t(`Showing subscriptions with ${target}s attached`)}
        </Typography>
      </View>
      <SearchField value={searchText} onChangeText={setSearchText} placeholder={t(`Search ${noun}...`)} />
      <View style={styles.area}>
        {searchLoading ? <ActivityIndicator color={colors.primary} style={styles.waiting} /> : rows}
      </View>
    </>
  );
}

/**
 * Shows a flag from the store and doesn't compare the ticks with the rows.
 */
function SelectAllButton({ type }: { type: PickerType }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isTicked = useStateAtPath('subscriptions.manageVehicles.selectAllEnabled');

  // Runs at each mount, so also when the rows come back after a spinner, a failure or an empty
  // result. It resets the flag alone and sends nothing about the items' ticks.
  useEffect(() => {
    dispatch(setSelectAllEnabled(false));
  }, [dispatch]);

  // The first dispatch sets the flag that this box shows, the second asks for the change on the
  // items of this `type`. A tick sends true and "enable", an untick false and "disable"; the two
  // have to agree.
  const toggle = (isOn: boolean) => {
    dispatch(setSelectAllEnabled(isOn));
    dispatch(toggleEnabledOnAllItems({ status: isOn ? 'enable' : 'disable', type }));
  };
  return <CheckBox title={t('Select All')} value={isTicked} onValueChange={toggle} />;
}

const styles = StyleSheet.create({
  info: { fontStyle: 'italic' },
  // The rows give way on a small screen and to the keyboard, so that the dialog's buttons stay in reach.
  area: { height: 250, flexShrink: 1, overflow: 'hidden' },
  waiting: { flex: 1 },
});
