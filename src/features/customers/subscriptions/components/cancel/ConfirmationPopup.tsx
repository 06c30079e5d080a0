/*
 * Sums up a cancellation before it is confirmed. The picked ids come from one part of the
 * subscriptions state and the items with their statuses from another, so the two are joined here
 * by item id. The counts of due and overdue items then go to one `CountCard` each, worded for
 * gensets or for vehicles according to the target.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useTarget } from '@/features/customers/subscriptions/hooks/useTarget';
import {
  selectManageVehicles,
  selectSearchList,
} from '@/features/customers/subscriptions/state/subscriptions';
import { getItemId } from '@/features/customers/subscriptions/subscriptionItem';
import type { SubscriptionStatus } from '@/features/customers/subscriptions/types';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** How many of the picked subscriptions end with their cycle, and how many at once. */
export function ConfirmationPopup() {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const { isGenset } = useTarget();
  const { list } = useSelector(selectManageVehicles);
  const { data } = useSelector(selectSearchList);

  // An id that the search list doesn't hold, or a list that isn't loaded, gives an undefined
  // status. Such a pick is counted on neither card, so the two counts can add up to less than the
  // number of picks.
  const statuses = list.map((id) => data?.find((item) => getItemId(item) === id)?.status);
  // For the statuses due, due and overdue, this gives 2 for 'due' and 1 for 'overdue'.
  const countOf = (wanted: SubscriptionStatus) => statuses.filter((status) => status === wanted).length;
  return (
    <>
      <CountCard
        title={isGenset ? t('Due Gensets') : t('Due Vehicles')}
        text={t('Subscription will be cancelled after completion of the cycle')}
        count={countOf('due')}
        color={colors.major}
      />
      <CountCard
        title={isGenset ? t('Overdue Gensets') : t('Overdue Vehicles')}
        text={t('Subscription will be cancelled immediately')}
        count={countOf('overdue')}
        color={colors.critical}
      />
    </>
  );
}

/**
 * One coloured line with a title, an explanation and a number. The colour is used at an opacity of
 * 0.2, so the text stays readable on it.
 */
function CountCard({
  title,
  text,
  count,
  color,
}: {
  title: string;
  text: string;
  count: number;
  color: string;
}) {
  // A group without picks shows no card: with due items only, the notice about immediate
  // cancellation is absent.
  if (count === 0) return null;
  return (
    <View testID="cancel-count" style={[styles.card, { backgroundColor: hexToRgbA(color, 0.2) }]}>
      <View style={styles.texts}>
        <Typography semiBold size={16}>
          {title}
        </Typography>
        <Typography>{text}</Typography>
      </View>
      <Typography semiBold size={20}>
        {count}
      </Typography>
    </View>
  );
}

/**
 * `texts` takes all the free width, which keeps the count at the right edge and makes long
 * translations wrap.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 14, borderRadius: 10 },
  texts: { flex: 1, gap: 2 },
});
