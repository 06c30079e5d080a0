/*
 * Shows one subscription as a card with a checkbox, its plate, price, status and dates. A tick
 * dispatches the item's id, and the card learns of the result through its own selector instead of
 * a prop, so the parent needn't render. Since memo compares the item by reference, an unchanged
 * item must be passed as the same object for the card to skip rendering.
 */
import { isFuture, isPast } from 'date-fns';
import { memo } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getShowableString } from '@/core/format/text';
import type { AppState } from '@/core/store/appState';
import { CancelledMark } from '@/features/customers/subscriptions/components/CancelledMark';
import { DisabledMark } from '@/features/customers/subscriptions/components/DisabledMark';
import { SubscriptionStatusColumn } from '@/features/customers/subscriptions/components/SubscriptionStatusColumn';
import { TaxInfoText } from '@/features/customers/subscriptions/components/TaxInfoText';
import { handleSelectedIds } from '@/features/customers/subscriptions/state/vehicleSelect';
import { isRenewable } from '@/features/customers/subscriptions/statuses';
import {
  getDateFromString,
  getItemId,
  getItemPlate,
  itemToShowOrNot,
} from '@/features/customers/subscriptions/subscriptionItem';
import type { SubscriptionItem } from '@/features/customers/subscriptions/types';
import { CheckBox } from '@/ui/controls/CheckBox';
import { ConfigText } from '@/ui/text/ConfigText';
import { Plate } from '@/ui/text/Plate';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

/** Memoised by hand, because the list makes its elements anew whenever it scrolls on. A tick renders one card. */
export const VehicleSelectionCard = memo(function VehicleSelectionCard({ data }: { data: SubscriptionItem }) {
  const dispatch = useDispatch();
  const styles = useStyles();
  const id = getItemId(data) ?? '';
  // Selects a boolean instead of the array of ids. The card then renders only when its own answer
  // changes, whereas selecting the array would render each card on every tick.
  const isSelected = useSelector(({ vehicleSelect }: AppState) => vehicleSelect?.selectedIds.includes(id));
  // For such an item the card is dimmed, its checkbox disabled and its price replaced by a dash.
  const isCustomPlan = itemToShowOrNot(data);
  const plate = getItemPlate(data);
  const start = getDateFromString(data.start);
  const end = getDateFromString(data.end);
  // A selected id shows as ticked only while its status is renewable. The verbs compare with the
  // moment of rendering, time of day included: an end at 00:00 today reads "Ended" by noon. A
  // missing date leaves out its line.
  return (
    <View testID="renewal-card" style={[styles.card, isCustomPlan && styles.dimmed]}>
      <View style={styles.row}>
        <CheckBox
          accessibilityLabel={plate ?? undefined}
          value={isRenewable(data.status) && isSelected}
          disabled={!isRenewable(data.status) || isCustomPlan}
          onValueChange={() => dispatch(handleSelectedIds(id))}
        />
        <View style={styles.facts}>
          <Typography color="muted_text">{data.account?.display_name}</Typography>
          <Plate plate={plate} />
          <CancelledMark item={data} />
          <PriceLine data={data} />
        </View>
        <SubscriptionStatusColumn item={data} />
      </View>
      <View style={styles.dates}>
        {start && <DateLine verb={isFuture(start) ? 'Starting' : 'Started'} date={start} />}
        {end && <DateLine verb={isPast(end) ? 'Ended' : 'Ending'} date={end} />}
      </View>
      <DisabledMark item={data} />
    </View>
  );
});

function PriceLine({ data }: { data: SubscriptionItem }) {
  // The last plan entry gives the price. A missing or empty list yields the empty object, so both
  // values are undefined and the next check returns.
  const { subscription_rate: rate, subscription_frequency: frequency } = data.plan_infos?.at(-1) ?? {};
  // Comes before the custom plan check, so a custom plan without a rate or frequency shows
  // nothing, not a dash. A numeric rate of 0 also hides the line.
  if (!rate || !frequency) return null;
  if (itemToShowOrNot(data)) return <Typography semiBold>-</Typography>;
  return (
    <Typography semiBold>
      {`₹ ${rate} + `}
      <TaxInfoText semiBold />
      {` (${getShowableString(frequency)})`}
    </Typography>
  );
}

const DateLine = ({ verb, date }: { verb: string; date: Date }) => (
  <Typography size={12} color="muted_text">
    {`${verb} on `}
    <ConfigText.Date semiBold onlyShow="date">
      {date}
    </ConfigText.Date>
  </Typography>
);

/**
 * The dimming applies to the whole card, including the marks inside it. The two date lines wrap
 * when they don't fit side by side.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  card: {
    gap: 6,
    marginTop: 10,
    marginHorizontal: 12,
    padding: 12,
    paddingLeft: 6,
    borderRadius: 12,
    backgroundColor: colors.background,
  },
  dimmed: { opacity: 0.7 },
  row: { flexDirection: 'row', gap: 4 },
  facts: { flex: 1, gap: 2 },
  dates: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, marginLeft: 38 },
}));
