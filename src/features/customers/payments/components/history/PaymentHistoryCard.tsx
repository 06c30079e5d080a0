import type { ReactNode } from 'react';
import { View } from 'react-native';
import { convertToLocaleString } from '@/core/format/numbers';
import { openLink } from '@/features/customers/payments/openLink';
import type { PaymentRow } from '@/features/customers/payments/types';
import { useTranslation } from '@/i18n';
import { Placeholder } from '@/ui/placeholders/Placeholder';
import { PlaceholderLine } from '@/ui/placeholders/PlaceholderLine';
import { ConfigText } from '@/ui/text/ConfigText';
import { StatusText } from '@/ui/text/StatusText';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { InvoiceLinks } from './InvoiceLinks';

export function PaymentHistoryCard({
  invoice: { customer_name, amount, date, invoices },
}: {
  invoice: PaymentRow;
}) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  const first = invoices?.[0];
  const symbol = first?.currency_symbol ? `${first.currency_symbol} ` : '';
  return (
    <View testID="payment-card" style={styles.card}>
      <Line label={t('Bill To')}>
        <Typography semiBold style={styles.name}>
          {customer_name}
        </Typography>
        {first && <StatusText text="paid" color={colors.good} />}
      </Line>
      <Line label={t('payment amount')}>
        <Typography>
          {amount == null ? '--' : `${symbol}${convertToLocaleString(amount)} ${t('(incl. 18% GST)')}`}
        </Typography>
      </Line>
      <Line label={t('Payment Date')}>
        {date ? <ConfigText.Date onlyShow="date">{date}</ConfigText.Date> : <Typography>--</Typography>}
      </Line>
      <Line label={t('Tax Invoice')}>
        {first ? (
          <Typography role="link" color="primary" onPress={() => openLink(first.invoice_url)}>
            {first.invoice_number}
          </Typography>
        ) : (
          <Typography>--</Typography>
        )}
        {invoices && <InvoiceLinks invoices={invoices} />}
      </Line>
    </View>
  );
}

function Line({ label, children }: { label: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.line}>
      <Typography color="muted_text" style={styles.label}>
        {label}
      </Typography>
      <View style={styles.value}>{children}</View>
    </View>
  );
}

export function InvoiceCardPlaceholder() {
  const styles = useStyles();
  const bars = (width: `${number}%`) =>
    [1, 2, 3, 4].map((line) => <PlaceholderLine key={line} width={width} height={16} />);
  return (
    <View style={styles.card}>
      <Placeholder style={styles.columns}>
        <View style={styles.narrow}>{bars('80%')}</View>
        <View style={styles.wide}>{bars('90%')}</View>
        <View style={styles.narrow}>
          <PlaceholderLine round width="45%" height={28} style={styles.chip} />
        </View>
      </Placeholder>
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  card: {
    gap: 4,
    marginTop: 10,
    marginHorizontal: 15,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.background,
  },
  line: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1 },
  value: { flex: 2.3, flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  columns: { flexDirection: 'row' },
  narrow: { flex: 3, gap: 8 },
  wide: { flex: 4, gap: 8 },
  chip: { alignSelf: 'flex-end' },
}));
