/*
 * Lets staff choose an account and then a user whose notification preferences they will edit. The
 * account dropdown comes first, as the user pickers appear only once an account is set. A pick
 * goes into the store as the alert user, and 'next' then opens the type settings with just the
 * account's label in the route. Up to three pickers search different groups: the account's users,
 * its parent's users and the marsolv users.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useIsMarsolvUser } from '@/core/access/users';
import { navigate } from '@/core/navigation/navigation';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { AccountListDropDown } from '@/features/customers/accounts/components/AccountListDropDown';
import { createUserModule } from '@/features/data/users/module';
import { setAlertUser } from '@/features/data/users/state/user';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';
import type { SearchableSelectRef } from '@/ui/controls/SearchableSelect';
import { Typography } from '@/ui/text/Typography';
import { startCase } from '@/ui/text/textCase';
import { BackBar } from '../components/BackBar';
import { Field } from '../components/Field';
import { OrDivider } from '../components/OrDivider';
import { UserListDropDown } from '../components/settings/UserListDropDown';
import { useCurrentNotificationsAccount } from '../hooks/useCurrentNotificationsAccount';
import { useOnFocus } from '../hooks/useOnFocus';
import type { UserOption } from '../hooks/useUserSearch';

/** Where the staff choose whose preferences they edit, and in which account. */
export function NotificationSettingsScreen() {
  const { t } = useTranslation();
  // Choice is a component of its own so that its hooks and its dispatch run inside the loaded user
  // module.
  return (
    <ModuleLoader modules={[createUserModule({ getUser: false })]}>
      <BackBar title={startCase(t('notification settings'))} />
      <Choice />
    </ModuleLoader>
  );
}

function Choice() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isMarsolvUser = useIsMarsolvUser();
  const { currentAccountId, currentAccount, setCurrentAccountId, setCurrentAccount, reloadCurrentAccount } =
    useCurrentNotificationsAccount();
  const [currentAccountLabel, setAccountLabel] = useState('');
  // Holds back the 'next' button until a user has been picked on this visit, so a user left in the
  // store from before isn't enough.
  const [hasPicked, setPicked] = useState(false);
  // One handle for each picker, so that a pick in one can clear the others. A picker that isn't on
  // screen, such as the parent one for an account without a parent, leaves its handle null.
  const ofAccount = useRef<SearchableSelectRef>(null);
  const ofParent = useRef<SearchableSelectRef>(null);
  const ofOperator = useRef<SearchableSelectRef>(null);

  // On the first visit there may be no account yet, and so nothing to reload.
  useOnFocus(() => {
    if (currentAccountId) void reloadCurrentAccount();
  });

  // The store has to hold the user before 'next' is pressed, because the route doesn't carry them.
  // The pickers are then all reset, so that two of them can't show different users at once: after
  // a pick among the account's users, a later pick among the parent's users clears the first.
  const pick = (user: UserOption) => {
    dispatch(setAlertUser(user));
    setPicked(true);
    // The picker that was used shows its pick afterwards.
    for (const picker of [ofAccount, ofParent, ofOperator]) picker.current?.resetValue();
  };
  // Shared by the three pickers, so a pick has the same effect whichever one it came from. They
  // differ in their handle and in the group they search.
  const picker = { isEnabled: true, setSelectedUser: pick };

  // The account dropdown reports its choice in three parts: the id, which the user search needs;
  // the account itself, which tells whether there is a parent; and the label, which is only passed
  // on for display.
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <View>
        <Typography translatable startCase semiBold size={20}>
          manage notification
        </Typography>
        <Typography translatable capitalize color="muted_text">
          set notifications for users according their preferences
        </Typography>
      </View>
      <Field heading="account name">
        <AccountListDropDown
          setSelectedAccountId={setCurrentAccountId}
          onChange={({ value }) => setCurrentAccount(value)}
          setSelectedAccountLabel={setAccountLabel}
        />
      </Field>
      {currentAccountId !== '' && (
        <>
          <Field heading="select user">
            <UserListDropDown {...picker} innerRef={ofAccount} accountId={currentAccountId} />
          </Field>
          {currentAccount?.parent ? (
            <>
              <OrDivider />
              <Field heading="select parent user">
                <UserListDropDown {...picker} innerRef={ofParent} accountId={currentAccount.parent} />
              </Field>
            </>
          ) : null}
          {isMarsolvUser && (
            <>
              <OrDivider />
              <Field heading="select marsolv user">
                <UserListDropDown {...picker} innerRef={ofOperator} dontSendAccountId isMarsolvUser />
              </Field>
            </>
          )}
          {hasPicked && (
            <Button
              mode="contained"
              contentStyle={styles.next}
              onPress={() => navigate('NotificationSettingsFiltersScreen', { currentAccountLabel })}
            >
              {t('next')}
            </Button>
          )}
        </>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 }, next: { height: 44 } });
