import { View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { useSelector } from 'react-redux';
import { useIsMarsolvUser } from '@/core/access/users';
import { getShowableString } from '@/core/format/text';
import { lazyPart } from '@/core/navigation/lazyScreen';
import type { AppState } from '@/core/store/appState';
import { useIsAmericanApi } from '@/core/store/selectors';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';
import { Placeholder } from '@/ui/placeholders/Placeholder';
import { PlaceholderLine } from '@/ui/placeholders/PlaceholderLine';
import { Typography } from '@/ui/text/Typography';
import { withOneCapital } from '@/ui/text/textCase';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useSwitchAccount } from '../hooks/useSwitchAccount';

const CheckinButton = lazyPart(
  async () => (await import('@/features/customers/visits/components/checkin/CheckinButton')).CheckinButton,
);

/** The staff's controls lie over the face and not inside it: no press on them, or in their dialog, can reach it. */
export function AccountCard({ accountId }: { accountId: string }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const account = useSelector(({ accountList }: AppState) => accountList?.hashedAccounts[accountId]);
  const isStaff = useIsMarsolvUser();
  const isAmerican = useIsAmericanApi();
  const { switchCurrentAccount, openOverview } = useSwitchAccount();
  if (!account) return null;

  return (
    <View testID="account-card" style={[styles.card, styles.raised]}>
      <TouchableRipple
        borderless
        role="button"
        style={[styles.face, isStaff && styles.staffFace]}
        onPress={() => switchCurrentAccount(account)}
      >
        <>
          <Typography semiBold size={18} numberOfLines={2}>
            {account.display_name?.trim() || '--'}
          </Typography>
          <Typography color="muted_text">{getShowableString(account.type) || '--'}</Typography>
        </>
      </TouchableRipple>
      {isStaff && (
        <Button compact uppercase={false} style={styles.overview} onPress={() => openOverview(account)}>
          {withOneCapital(t('overview'))}
        </Button>
      )}
      {isStaff && !isAmerican && (
        <View style={styles.checkin}>
          <CheckinButton accountId={accountId} />
        </View>
      )}
    </View>
  );
}

export function AccountListPlaceholder() {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Placeholder style={[styles.face, styles.lines]}>
        <PlaceholderLine width="50%" height={20} />
        <PlaceholderLine width="30%" />
      </Placeholder>
    </View>
  );
}

const CHECKIN_WIDTH = 88;

const useStyles = makeThemedStyles(({ colors }) => ({
  card: { marginHorizontal: 12, marginTop: 10, borderRadius: 10, backgroundColor: colors.background },
  raised: { boxShadow: '0 1px 3px rgba(0, 0, 0, 0.12)' },
  face: { gap: 2, padding: 16, borderRadius: 10 },
  staffFace: { paddingTop: 12, paddingRight: CHECKIN_WIDTH, paddingBottom: 42 },
  lines: { gap: 12 },
  overview: { position: 'absolute', left: 8, bottom: 4 },
  checkin: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: CHECKIN_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
}));
