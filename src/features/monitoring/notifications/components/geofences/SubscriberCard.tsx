/*
 * Shows one user's subscription to geofence alerts as a card, with buttons to edit or remove it.
 * `readFences` first turns the stored ids into options and a flag for all geofences, which feed
 * both the text on the card and the settings screen. Removal asks for confirmation, sends an
 * update and, if that succeeds, has the data read again.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable, View } from 'react-native';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { navigate } from '@/core/navigation/navigation';
import type { UserRecord } from '@/core/records/user';
import type { GeofenceRecord } from '@/features/data/geofenceList/types';
import {
  GEOFENCE_METHODS,
  getRemovalBody,
  readFences,
} from '@/features/monitoring/notifications/geofenceSubscriptions';
import { useNotificationUpdate } from '@/features/monitoring/notifications/hooks/useNotificationUpdate';
import type { GeofenceOption } from '@/features/monitoring/notifications/types';
import { useTranslation } from '@/i18n';
import { AlertModal } from '@/ui/controls/AlertModal';
import { useAlertModal } from '@/ui/controls/useAlertModal';
import { Typography } from '@/ui/text/Typography';
import { startCase, withOneCapital } from '@/ui/text/textCase';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/**
 * The card looks up an icon for each of `GEOFENCE_METHODS`, so a method added there needs an entry
 * here.
 */
const METHOD_ICONS = { push: 'bell-outline', email: 'email-outline' } as const;
const NAMED_GEOFENCES = 2;

interface Props {
  user: UserRecord;
  /** As stored: ids of geofences, or just "all_fences". */
  fences: readonly string[];
  geofences: Readonly<Record<string, GeofenceRecord>>;
}

/**
 * Names the first two geofences and counts the others: five called A to E give "A, B, +3", while
 * two give just "A, B".
 */
function listGeofences(options: readonly GeofenceOption[]): string {
  const names = options.slice(0, NAMED_GEOFENCES).map(({ label }) => label);
  const more = options.length - names.length;
  return (more > 0 ? [...names, `+${more}`] : names).join(', ');
}

/** One user's subscription to geofence alerts. */
export function SubscriberCard({ user, fences, geofences }: Props) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  const accountId = useCurrentAccountIdInConfig() ?? '';
  const { update, readAgain } = useNotificationUpdate();
  const { alertVisible, showAlert, hideAlert } = useAlertModal();
  // Each level of the configuration may be absent; the user then has no methods, and the card
  // shows no icons at all instead of a row of grey ones.
  const methods = user.notification_config?.alert?.geofence?.notification_method ?? [];
  const { allSelected, selectedHub } = readFences(fences, geofences);

  // Hands over the subscription as it was read, so the settings screen has the present choice to
  // start from.
  const edit = () =>
    navigate('GeofenceNotificationSetting', {
      userObj: user,
      selectedHub,
      notificationMethod: methods,
      allSelected,
    });

  const removeListElement = async () => {
    // Built from the stored `fences`, not from the options that were read for display.
    const subscription = { userIds: [user.id], isForAll: allSelected, geofenceIds: fences, methods };
    // Data is read again only after a successful update, and nothing waits for it. Otherwise the
    // card stays as it is.
    if (await update({ accountId, body: getRemovalBody(accountId, subscription) })) void readAgain();
  };

  // The heading falls back from the full name to the username and then to the id. With at least
  // one method chosen, each one keeps its place in the row; those not chosen are grey and hidden
  // from screen readers, which could not tell them apart by colour.
  return (
    <View testID="geofence-subscriber" style={styles.card}>
      <Typography semiBold size={16}>
        {[user.firstName, user.lastName].filter(Boolean).join(' ') || user.username || user.id}
      </Typography>
      <Typography size={14}>
        <Typography semiBold>{`${withOneCapital(t('geofences'))}: `}</Typography>
        {allSelected ? startCase(t('all geofences')) : listGeofences(selectedHub)}
      </Typography>
      <View style={styles.footer}>
        <View style={styles.methods}>
          {methods.length > 0 &&
            GEOFENCE_METHODS.map((method) => (
              <MaterialCommunityIcons
                key={method}
                name={METHOD_ICONS[method]}
                aria-label={withOneCapital(t(method))}
                aria-hidden={!methods.includes(method)}
                size={20}
                color={methods.includes(method) ? colors.primary : colors.lightgrey}
              />
            ))}
        </View>
        <CardButton label="edit" onPress={edit} />
        <CardButton label="remove" onPress={showAlert} />
      </View>
      <AlertModal
        visible={alertVisible}
        title="are you sure"
        subtitle="this will remove geofence alert preferences"
        buttons={[
          { text: t('no') },
          { text: t('yes'), isPrimary: true, onPress: () => void removeListElement() },
        ]}
        onClose={hideAlert}
      />
    </View>
  );
}

function CardButton({ label, onPress }: { label: string; onPress: () => void }) {
  const styles = useStyles();
  return (
    <Pressable role="button" onPress={onPress} style={styles.button}>
      <Typography translatable capitalize semiBold size={16} color="primary">
        {label}
      </Typography>
    </Pressable>
  );
}

/**
 * The footer's margin of -12 cancels the 12 of padding in the last button, so that its label ends
 * at the card's own inset of 14. The card has no bottom padding, because the buttons' height of 44
 * already leaves room under their labels.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  card: {
    gap: 4,
    marginTop: 10,
    marginHorizontal: 15,
    paddingTop: 14,
    paddingHorizontal: 14,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  footer: { flexDirection: 'row', alignItems: 'center', marginRight: -12 },
  methods: { flex: 1, flexDirection: 'row', gap: 10 },
  button: { height: 44, justifyContent: 'center', paddingHorizontal: 12 },
}));
