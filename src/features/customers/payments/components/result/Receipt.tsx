import { StyleSheet, View } from 'react-native';
import { IconButton } from 'react-native-paper';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { getCurrencySymbol } from '@/core/format/money';
import { convertToLocaleString } from '@/core/format/numbers';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useTranslation } from '@/i18n';
import { copyText } from '@/platform/clipboard';
import { showSnackbar } from '@/ui/controls/snackbar';
import { Typography } from '@/ui/text/Typography';
import { withOneCapital } from '@/ui/text/textCase';

/** What has been received, and under which id. */
export function Receipt() {
  const { amount = 0, symbol } = useStateAtPath('payments.charge') ?? {};
  return (
    <View>
      <Typography size={16} style={styles.sentence}>
        {'Your payment of '}
        <Typography semiBold>{getCurrencySymbol(symbol) + convertToLocaleString(amount)}</Typography>
        {' has been received'}
      </Typography>
      <AccountDetail />
      <TransactionDetail />
    </View>
  );
}

/** Names the account where the person has gone on to another one since. */
function AccountDetail() {
  const { accountId, accountName } = useStateAtPath('payments.charge') ?? {};
  if (useCurrentAccountIdInConfig() === accountId || !accountName) return null;
  return (
    <View style={styles.row}>
      <Typography color="muted_text">Account:</Typography>
      <Typography semiBold>{accountName}</Typography>
    </View>
  );
}

function TransactionDetail() {
  const { t } = useTranslation();
  const id = useStateAtPath('payments.payment.updated_payment_order.payment_ids')?.[0];
  if (!id) return null;
  const copy = () => {
    copyText(id).then(
      () => showSnackbar(withOneCapital(t('copied to clipboard'))),
      () => {},
    );
  };
  return (
    <View style={styles.row}>
      <Typography color="muted_text">Transaction ID:</Typography>
      <Typography selectable semiBold>
        {id}
      </Typography>
      <IconButton
        icon="content-copy"
        size={18}
        accessibilityLabel="Copy transaction ID"
        style={styles.copy}
        onPress={copy}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sentence: { textAlign: 'center' },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    marginTop: 6,
  },
  copy: { margin: 0 },
});
