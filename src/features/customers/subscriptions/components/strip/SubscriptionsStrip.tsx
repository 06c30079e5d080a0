/*
 * Takes the reminder and a visibility flag from the store and draws nothing, the processing banner
 * or the strip. A press on the strip opens a sheet with the whole reminder; its link does the
 * same, or leads on to the renewal if the account can pay online. The open state of the sheet goes
 * through `useSubsModalVisible`, which the strip sets and `StripModal` reads. The outage times
 * affect just the status bar and its inset here.
 */
import { Pressable, StatusBar, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { buildConfig } from '@/core/env/buildConfig';
import { popTo } from '@/core/navigation/navigation';
import { useCurrentScreen } from '@/core/navigation/useCurrentScreen';
import type { BadgeInfoRecord } from '@/core/records/badgeInfo';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import {
  useCanAccessPayments,
  useIsKycButtonVisible,
} from '@/features/customers/subscriptions/hooks/paymentAccess';
import { useSubsModalVisible } from '@/features/customers/subscriptions/hooks/useSubsModalVisible';
import { getSeverityColor, type Severity } from '@/features/customers/subscriptions/severity';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { FlashingNote } from '../reminder/FlashingNote';
import { LazyReminderSheet } from '../reminder/LazyReminderSheet';
import { RenewalProcessingBanner } from './RenewalProcessingBanner';

/**
 * Both are compared with `Date.now()`, so they count as milliseconds since 1970. If neither is a
 * number, both are NaN, each comparison is false and the status is "post_outage".
 */
const infoStartTime = Number(buildConfig.OUTAGE_INFO_START_TIME);
const infoEndTime = Number(buildConfig.OUTAGE_INFO_END_TIME);

/** Where the device's clock stands to the announced outage. */
export function useOutageInfo() {
  // Read at each render and not by a timer, so a new status shows at the next render. Both ends
  // belong to the window: with 1000 and 2000 as its bounds, 999 is "pre_outage", 1000 and 2000 are
  // "general_info" and 2001 is "post_outage".
  const now = Date.now();
  if (now < infoStartTime) return { status: 'pre_outage' } as const;
  return { status: now <= infoEndTime ? 'general_info' : 'post_outage' } as const;
}

/** The screens of a renewal, where a reminder to renew would be in the way. */
const SCREENS_WITHOUT_STRIP = [
  'KycFormScreen',
  'KycSuccessScreen',
  'RazorpayConfirmScreen',
  'SubscriptionSelectScreen',
  'PaymentResultScreen',
];

/** The account's first reminder, above every screen. It stands outside the navigators. */
export function SubscriptionsStrip() {
  const isVisible = useStateAtPath('appUtils.subscriptions.subscriptionStripVisbile');
  const reminder = useStateAtPath('appUtils.subscriptions.notificationData');
  const { currentScreen } = useCurrentScreen();
  // Returning null unmounts the strip together with its sheet, and doesn't merely hide them.
  if (!isVisible || !reminder || SCREENS_WITHOUT_STRIP.includes(currentScreen)) return null;
  // A payment under way wins over the reminder, so no link to renew is offered meanwhile.
  return reminder.ongoing_payment ? <RenewalProcessingBanner /> : <Strip reminder={reminder} />;
}

function Strip({ reminder }: { reminder: BadgeInfoRecord }) {
  const { colors } = useAppTheme();
  const { top } = useSafeAreaInsets();
  const { setModalVisible } = useSubsModalVisible();
  // Within the outage window the inset keeps the plain background and the status bar's style isn't
  // set here. Outside it the inset takes the severity's colour and the status bar gets light
  // content.
  const tintsStatusBar = useOutageInfo().status !== 'general_info';
  // With `customer_staff` set, neither the press area nor the link is drawn, so the strip can be
  // read but opens nothing.
  const { severity, header, note, customer_staff: isReadOnly } = reminder;
  const color = getSeverityColor(severity, colors);
  const openSheet = () => setModalVisible(true);

  // A note without a header has the row to itself and no link, which leaves the strip's own press
  // area as the way to the sheet. With a header, the note isn't drawn in the row.
  return (
    // The app is drawn under the status bar, which so has the colour of this inset.
    <View
      testID="subscription-strip"
      style={{ paddingTop: top, backgroundColor: tintsStatusBar ? color : colors.background }}
    >
      {tintsStatusBar && <StatusBar barStyle="light-content" />}
      <StripModal />
      <View style={[styles.row, { backgroundColor: color }]}>
        {/* Under the link, not around it: a press on the link is not one on the strip. */}
        {!isReadOnly && (
          <Pressable
            role="button"
            aria-label={header || note || 'details'}
            style={StyleSheet.absoluteFill}
            onPress={openSheet}
          />
        )}
        {note && !header ? (
          <FlashingNote size={15} color="background">
            {note}
          </FlashingNote>
        ) : (
          <>
            <View style={styles.header}>
              <Typography size={15} color="background" style={styles.centred}>
                {header}
              </Typography>
            </View>
            {!isReadOnly && <StripLink severity={severity} color={color} openSheet={openSheet} />}
          </>
        )}
      </View>
    </View>
  );
}

function StripLink({
  severity,
  color,
  openSheet,
}: {
  severity: Severity;
  color: string;
  openSheet: () => void;
}) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const { canAccessPayments } = useCanAccessPayments();
  // Holds only for an account that can pay online, is due, and has neither a billing customer id
  // nor KYC details; `renew` then leads to the form and not to the selection.
  const { isKycButtonVisible } = useIsKycButtonVisible(severity);
  // The offline page shows the strip, and may lie over a selection that is still open.
  const renew = () => popTo(isKycButtonVisible ? 'KycFormScreen' : 'SubscriptionSelectScreen');
  // Label and action hang on the same flag and have to change together: "renew now" leads to a
  // screen, "details" opens the sheet.
  return (
    <TouchableOpacity
      role="link"
      hitSlop={8}
      style={[styles.pill, { backgroundColor: colors.background }]}
      onPress={canAccessPayments ? renew : openSheet}
    >
      <Typography semiBold toUpper size={13} style={{ color }}>
        {t(canAccessPayments ? 'renew now' : 'details')}
      </Typography>
    </TouchableOpacity>
  );
}

/**
 * Passes no `autoClose`, so the sheet has a close icon and no countdown, and stays until
 * `hideModal` is called.
 */
function StripModal() {
  const reminder = useStateAtPath('appUtils.subscriptions.notificationData');
  const { modalVisible, setModalVisible } = useSubsModalVisible();
  return <LazyReminderSheet isOpen={modalVisible} data={reminder} hideModal={() => setModalVisible(false)} />;
}

/**
 * The header ignores touches, so that a press on its text reaches the press area laid under the
 * row's contents.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 40,
    paddingVertical: 6,
    paddingHorizontal: 12,
  },
  header: { flexShrink: 1, pointerEvents: 'none' },
  centred: { textAlign: 'center' },
  pill: { paddingVertical: 3, paddingHorizontal: 10, borderRadius: 12 },
});
