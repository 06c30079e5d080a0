/*
 * Draws one subscription as a card: account, plate, device, invoice, price, status and dates. The
 * card works out once whether the item is on a custom plan and passes the answer down, so that
 * dimming, the dead invoice link and the hidden price go together. The invoice and date lines each
 * render nothing when they lack data, so cards differ in height.
 */
import { memo } from 'react';
import { View } from 'react-native';
import {
  getDateFromString,
  getItemPlate,
  itemToShowOrNot,
} from '@/features/customers/subscriptions/subscriptionItem';
import type { SubscriptionItem } from '@/features/customers/subscriptions/types';
import { useTranslation } from '@/i18n';
import { openUrl } from '@/platform/urls';
import { ConfigText } from '@/ui/text/ConfigText';
import { Plate } from '@/ui/text/Plate';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { CancelledMark } from '../CancelledMark';
import { DisabledMark } from '../DisabledMark';
import { SubscriptionStatusColumn } from '../SubscriptionStatusColumn';
import { VendorPlan } from './VendorPlan';

/** Memoised by hand, because the list makes its elements anew whenever it scrolls on. */
export const SubItemCard = memo(function SubItemCard({ data }: { data: SubscriptionItem }) {
  // The memo compares props shallowly, so a changed subscription must arrive as a new object; one
  // altered in place would leave the old card on screen.
  const { t } = useTranslation();
  const styles = useStyles();
  // The one switch for the muted look. The number of the invoice stays readable, but it can't be
  // opened.
  const isCustomPlan = itemToShowOrNot(data);
  return (
    <View testID="subscription-card" style={[styles.card, isCustomPlan && styles.dimmed]}>
      <View style={styles.row}>
        <View style={styles.facts}>
          <Typography color="muted_text">{data.account?.display_name}</Typography>
          <Plate plate={getItemPlate(data)} />
          <CancelledMark item={data} />
          <Typography size={13} color="primary">
            {data.device?.imei || '--'}
          </Typography>
          <InvoiceLine data={data} isLinkDead={isCustomPlan} />
          <VendorPlan data={data} isItemHidden={isCustomPlan} />
        </View>
        <SubscriptionStatusColumn item={data} />
      </View>
      <View style={styles.dates}>
        <DateLine label={t('Started on:')} text={data.start} />
        <DateLine label={t('Ending on:')} text={data.end} />
      </View>
      <DisabledMark item={data} />
    </View>
  );
});

function InvoiceLine({ data, isLinkDead }: { data: SubscriptionItem; isLinkDead: boolean }) {
  const { t } = useTranslation();
  const styles = useStyles();
  // One URL of either kind is enough to show the line. The kind is chosen separately below, so the
  // chosen URL may still be missing.
  if (!data.last_estimate_url && !data.last_invoice_url) return null;
  // pi_raised alone decides between the two documents. If it is set while only last_invoice_url
  // exists, the proforma number is shown and url is empty, so the number is plain text.
  const [kind, number, url] = data.pi_raised
    ? [t('Proforma Invoice'), data.last_estimate_number, data.last_estimate_url]
    : [t('Tax Invoice'), data.last_invoice_number, data.last_invoice_url];
  // An undefined handler also drops the link role in the markup, so a screen reader isn't told of
  // a link that does nothing. A failure to open the URL is swallowed, leaving the user on the
  // list.
  const open = url && !isLinkDead ? () => openUrl(url).catch(() => {}) : undefined;
  return (
    <Typography>
      {`${kind} `}
      <Typography role={open && 'link'} color="primary" style={isLinkDead && styles.deadLink} onPress={open}>
        {number}
      </Typography>
    </Typography>
  );
}

function DateLine({ label, text }: { label: string; text?: string | null }) {
  // A missing start or end gives no date, and the whole line goes, label included.
  const date = getDateFromString(text);
  if (!date) return null;
  return (
    <Typography size={12} color="muted_text">
      {`${label} `}
      <ConfigText.Date onlyShow="date">{date}</ConfigText.Date>
    </Typography>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  card: {
    gap: 6,
    marginTop: 10,
    marginHorizontal: 12,
    padding: 14,
    borderRadius: 12,
    backgroundColor: colors.background,
  },
  dimmed: { opacity: 0.7 },
  row: { flexDirection: 'row', gap: 8 },
  facts: { flex: 1, gap: 2 },
  dates: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  deadLink: { color: '#9ca3af' },
}));
