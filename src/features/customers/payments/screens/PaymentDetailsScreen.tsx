/*
 * Reads the total from the store's first reminder and sets it above a sentence with two links, one
 * that dials and one that opens a mail. It requests and dispatches nothing itself, so without a
 * reminder only the contacts appear.
 */
import { ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import { buildConfig } from '@/core/env/buildConfig';
import { groupDigits, roundAsWritten } from '@/core/format/numbers';
import { selectReminders } from '@/features/customers/subscriptions/state/reminders';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { TextLink } from '../components/TextLink';
import { openLink } from '../openLink';

/**
 * The number as shown and the number as dialled are separate settings, so a change of one needs
 * the other changed too.
 */
const { RENEWAL_PHONE, RENEWAL_PHONE_TO_DIAL, RENEWAL_EMAIL } = buildConfig;

/** For a renewal that is paid offline: what the first reminder asks for, and whom to turn to. */
export function PaymentDetailsScreen() {
  const { t } = useTranslation();
  const styles = useStyles();
  // A missing total gives NaN and a null one gives 0. Both are falsy, so the line for the total is
  // left out below instead of showing "NaN" or a zero. A string such as "1500" becomes 1500.
  const amount = Number(useSelector(selectReminders)[0]?.data?.total_amount);
  return (
    <ScrollView style={styles.screen}>
      <View style={styles.card}>
        {amount ? (
          <Typography semiBold size={18} numberOfLines={1} adjustsFontSizeToFit style={styles.total}>
            {`${t('Total Amount:')} ${groupDigits(roundAsWritten(amount, 3), 'indian')}/-`}
          </Typography>
        ) : null}
        <Typography size={15} style={styles.contacts}>
          {`${t('For any subscription renewal related issue, please contact us at')} `}
          <TextLink text={RENEWAL_PHONE} onPress={() => openLink(`tel:${RENEWAL_PHONE_TO_DIAL}`)} />
          {` ${t('or write to')} `}
          <TextLink text={RENEWAL_EMAIL} onPress={() => openLink(`mailto:${RENEWAL_EMAIL}`)} />.
        </Typography>
      </View>
    </ScrollView>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  screen: { backgroundColor: colors.greySearchColor },
  card: { gap: 16, margin: 15, padding: 16, borderRadius: 12, backgroundColor: colors.background },
  total: { textAlign: 'right' },
  contacts: { lineHeight: 22 },
}));
