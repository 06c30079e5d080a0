import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { CustomModal } from '@/ui/controls/CustomModal';
import { useLoginHandlers } from '../hooks/useLoginHandlers';
import { toggleActiveSessionModal } from '../state/activeSession';
import { logoutWithTempTokenStart } from '../state/logoutWithTempToken';
import { SessionManagmentComponent } from './SessionManagmentComponent';

/** Opens over the login when other sessions block it. Ending enough of them signs the person in. */
export function SessionModal() {
  const dispatch = useDispatch();
  const { onLoginSuccess } = useLoginHandlers();
  const isOpen = useStateAtPath('activeSession.activeSessionModal') ?? false;
  const tempToken = useStateAtPath('activeSession.activeSessions.tempToken') ?? '';
  const isLoggingOut = useStateAtPath('logoutWithTempToken.loading');

  const close = () => {
    // The answer to a logout closes the modal by the same toggle, and would open it again.
    if (!isLoggingOut) dispatch(toggleActiveSessionModal());
  };

  return (
    <CustomModal isVisible={isOpen} animation="slide" onBackdropPress={close} onBackButtonPress={close}>
      <SafeAreaView style={styles.content}>
        <SessionManagmentComponent
          onClose={close}
          onLogOut={(sessionIds) =>
            dispatch(logoutWithTempTokenStart({ sessionIds, tempToken, onLoginSuccess }))
          }
        />
      </SafeAreaView>
    </CustomModal>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, marginTop: 56, borderTopLeftRadius: 20, borderTopRightRadius: 20, overflow: 'hidden' },
});
