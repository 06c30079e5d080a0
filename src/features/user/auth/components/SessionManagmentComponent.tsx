/*
 * Lists the active sessions and asks for confirmation before any are ended. A press on a row, the
 * footer or the exit button goes to askToLogOut, which stores the chosen ids and opens the dialog;
 * confirming passes those ids to onLogOut. Sessions, progress flags and the choice live in the
 * store, and just the dialog's visibility is local. Ending the sessions is left to the caller, so
 * the same list serves both the login modal and a signed-in person.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { ActivityIndicator, IconButton } from 'react-native-paper';
import { useDispatch } from 'react-redux';
import { useBlurHandler } from '@/core/navigation/useBlurHandler';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useTranslation } from '@/i18n';
import { AlertBox } from '@/ui/controls/AlertBox';
import { AlertModal } from '@/ui/controls/AlertModal';
import { Button } from '@/ui/controls/Button';
import { useAlertModal } from '@/ui/controls/useAlertModal';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { setCurrentSelectedSessions } from '../state/activeSession';
import type { ActiveSessionRecord } from '../types';
import { SessionItem } from './SessionItem';

/**
 * Giving onClose switches the layout: the close button and the hint about logging out appear, and
 * the exit button for the own session goes.
 */
interface Props {
  /** Ends the sessions that were chosen and confirmed. */
  onLogOut: (sessionIds: string[]) => void;
  /** Given on the login screen, where the sessions block the login and no session is this phone's. */
  onClose?: () => void;
  /** Fetches the list anew; the login screen has it from the refused login. */
  onTryAgain?: () => void;
}

/**
 * One shared array keeps the list's data the same object across renders while nothing is loaded.
 */
const NO_SESSIONS: ActiveSessionRecord[] = [];

/** Where the person is signed in, each session with a button that ends it. */
export function SessionManagmentComponent({ onLogOut, onClose, onTryAgain }: Props) {
  const dispatch = useDispatch();
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  const confirmation = useAlertModal();
  // The dialog opens in a later render than the press, so the ids are read back from the store
  // when the person confirms.
  const chosen = useStateAtPath('activeSession.currentlySelectedSession') ?? [];
  // The empty object lets the three values be taken apart before the store has an entry for the
  // sessions.
  const { loading, errorMessage, sessionsData } = useStateAtPath('activeSession.activeSessions') ?? {};
  const isLoggingOut = useStateAtPath('logoutWithTempToken.loading');
  const isEnding = useStateAtPath('activeSession.isEndingSessions');
  const sessions = sessionsData ?? NO_SESSIONS;
  // Tells an empty list from one that couldn't be fetched. With an error and no sessions the
  // heading stays blank and a retry button shows; with an error and 3 sessions from before, those
  // still count as known and the heading gives 3. While loading it is false, and an empty list
  // then shows neither text nor button.
  const isListKnown = !loading && !(errorMessage && sessions.length === 0);
  // Stays empty when no session is marked as current, which disables the exit button.
  const ownIds = sessions.filter((session) => session.is_current_session).map(({ id }) => id);

  // The screen stays mounted, and would ask again at the next visit.
  useBlurHandler(confirmation.hideAlert, confirmation.alertVisible);

  const askToLogOut = (sessionIds: string[]) => {
    // An empty choice would open a dialog about nothing. While sessions are being ended, a new
    // choice is refused, so the stored ids aren't replaced midway.
    if (sessionIds.length === 0 || isEnding) return;
    // Stored before the dialog opens, so that "yes" acts on this choice and not on the one before.
    // Cancelling leaves the ids in the store, where the next press overwrites them.
    dispatch(setCurrentSelectedSessions(sessionIds));
    confirmation.showAlert();
  };

  return (
    <View style={styles.screen}>
      {onClose ? (
        <IconButton
          icon="close"
          size={25}
          iconColor={colors.darkGrey}
          accessibilityLabel={t('close')}
          onPress={onClose}
          style={styles.close}
        />
      ) : null}
      <Typography bold size={20}>
        {isListKnown ? t('active session heading', { activeSessions: sessions.length }) : ' '}
      </Typography>
      {onClose ? (
        <Typography translatable capitalize color="muted_text">
          log out of previous sessions to continue
        </Typography>
      ) : null}
      <AlertBox type="error" text={t(errorMessage ?? '')} containerStyle={styles.error} />
      <View style={styles.columns}>
        {['session_details', 'action'].map((column) => (
          <Typography key={column} translatable capitalize semiBold color="muted_text">
            {column}
          </Typography>
        ))}
      </View>
      <View style={styles.list}>
        <FlatList
          data={sessions}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <SessionItem sessionDetails={item} onLogOut={(id) => askToLogOut([id])} />
          )}
          ListEmptyComponent={
            isListKnown ? (
              <Typography translatable toTitleCase color="muted_text" style={styles.empty}>
                no data found
              </Typography>
            ) : loading ? undefined : (
              <Button mode="text" onPress={onTryAgain}>
                {t('try again')}
              </Button>
            )
          }
          ListFooterComponent={
            sessions.length > 0 ? (
              <LogOutFromAll onPress={() => askToLogOut(sessions.map(({ id }) => id))} />
            ) : undefined
          }
        />
      </View>
      {onClose ? null : (
        <Button
          mode="contained"
          uppercase={false}
          disabled={ownIds.length === 0}
          style={styles.button}
          contentStyle={styles.exit}
          onPress={() => askToLogOut(ownIds)}
        >
          {t('exit this session')}
        </Button>
      )}
      {loading || isLoggingOut || isEnding ? (
        <View style={styles.busy}>
          <ActivityIndicator size="large" color={colors.primary} />
        </View>
      ) : null}
      <AlertModal
        visible={confirmation.alertVisible}
        title="are you sure you want to exit"
        subtitle="this action will log you out from selected sessions"
        buttons={[
          { text: t('yes'), isPrimary: true, onPress: () => onLogOut(chosen) },
          { text: t('cancel') },
        ]}
        onClose={confirmation.hideAlert}
      />
    </View>
  );
}

/**
 * Footer of the list, drawn just when there are sessions. Its press selects every listed id, the
 * current session's included, and goes through the same confirmation as a single row.
 */
function LogOutFromAll({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.footer}>
      <Typography translatable toTitleCase semiBold style={styles.footerText}>
        log out from all sessions
      </Typography>
      <Button mode="outlined" uppercase={false} style={styles.button} onPress={onPress}>
        {t('log out')}
      </Button>
    </View>
  );
}

/**
 * The busy layer fills the whole screen and comes after the list and buttons, so it covers them
 * while a request runs.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  screen: { flex: 1, gap: 4, padding: 16, backgroundColor: colors.background },
  close: { alignSelf: 'flex-end', margin: -4 },
  error: { marginTop: 12 },
  columns: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: 16, paddingRight: 24 },
  list: { flex: 1 },
  empty: { marginTop: 40, textAlign: 'center' },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 18 },
  footerText: { flex: 1 },
  button: { borderRadius: 8, boxShadow: 'none' },
  exit: { height: 46 },
  busy: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
}));
