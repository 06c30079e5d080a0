/*
 * A form that subscribes users to geofence alerts, or edits one user's subscription when the route
 * brings a userObj. Route params only seed the local state; after that the pickers and check boxes
 * own the choices. On submit the choices are gathered into one subscription, checked for gaps,
 * turned into a request body and sent. Success rereads the data and returns to the subscriber
 * list, while a failure leaves the form open with its choices intact.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsMarsolvUser } from '@/core/access/users';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { popTo } from '@/core/navigation/navigation';
import type { RouteParamList } from '@/core/navigation/routeParams';
import type { NotificationMethod } from '@/core/records/user';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useTranslation } from '@/i18n';
import { AlertModal } from '@/ui/controls/AlertModal';
import { Button } from '@/ui/controls/Button';
import { CheckBox } from '@/ui/controls/CheckBox';
import { FormPage } from '@/ui/controls/FormPage';
import { showSnackbar } from '@/ui/controls/snackbar';
import { useAlertModal } from '@/ui/controls/useAlertModal';
import { withOneCapital } from '@/ui/text/textCase';
import { Field } from '../components/Field';
import { HubListDropDown } from '../components/geofences/HubListDropDown';
import { UserListDropDownMulti } from '../components/geofences/UserListDropDownMulti';
import { OrDivider } from '../components/OrDivider';
import { findMissingChoice, GEOFENCE_METHODS, getSubscriptionBody } from '../geofenceSubscriptions';
import { useCurrentNotificationsAccount } from '../hooks/useCurrentNotificationsAccount';
import { useNotificationUpdate } from '../hooks/useNotificationUpdate';
import { useOnFocus } from '../hooks/useOnFocus';

const idsOf = (items: readonly { id: string }[]) => items.map(({ id }) => id);

/** Subscribes users to geofence alerts, or changes one user's subscription. The list beneath it holds the module. */
export function GeofenceNotificationSetting() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParamList, 'GeofenceNotificationSetting'>>();
  // The list's button opens this screen without params, so each value needs a default or must
  // tolerate undefined.
  const { userObj, selectedHub = [], notificationMethod, allSelected = false } = params ?? {};
  const accountId = useCurrentAccountIdInConfig() ?? '';
  const isMarsolvUser = useIsMarsolvUser();
  // Comes from the store slice that the list beneath loads; until that path exists, the list
  // counts as not loading.
  const isListLoading = useStateAtPath('geofenceCofig.loading') ?? false;
  const { reloadCurrentAccount } = useCurrentNotificationsAccount();
  useOnFocus(() => void reloadCurrentAccount());

  const { update, readAgain } = useNotificationUpdate();
  // The account picker and the staff picker each replace their own list on a change. Kept apart, a
  // pick in one can't wipe out the picks of the other; onSubmit joins them.
  const [accountUserIds, setAccountUserIds] = useState<string[]>([]);
  const [staffIds, setStaffIds] = useState<string[]>([]);
  const [isForAll, setForAll] = useState(allSelected);
  const [geofences, setGeofences] = useState(selectedHub);
  // The geofences the user may hold on the server, as far as this form knows. They start as the
  // route's selection and grow after a failed edit. Say the user held a and b, and a try with b
  // and c fails: this becomes a, b and c, so a next try with b alone still accounts for both a and
  // c.
  const [formerIds, setFormerIds] = useState(idsOf(selectedHub));
  const [methods, setMethods] = useState<readonly NotificationMethod[]>(notificationMethod ?? ['push']);
  const [isSending, setSending] = useState(false);
  const [complaint, setComplaint] = useState('');
  const { alertVisible, showAlert, hideAlert } = useAlertModal();

  const editedIds = userObj ? [userObj.id] : [];
  // Shared by both pickers. During an edit they show the given user and are locked, because the
  // subscription being changed belongs to that user.
  const userPicker = {
    isEnabled: true,
    value: editedIds,
    username: userObj?.username,
    disabled: Boolean(userObj),
  };
  const isBusy = isSending || isListLoading;

  // Runs in a fixed order: check, send, then leave. The check comes before isSending is set, so an
  // incomplete form shows its complaint without ever turning busy.
  async function onSubmit(): Promise<void> {
    // An edit ignores the picker lists and sends the given user's id alone.
    const userIds = userObj ? editedIds : [...accountUserIds, ...staffIds];
    const subscription = { userIds, isForAll, geofenceIds: idsOf(geofences), methods };
    const missing = findMissingChoice(subscription);
    if (missing) {
      setComplaint(missing);
      showAlert();
      return;
    }
    // Keeps the set button disabled until the answer is in, so a second tap can't send the same
    // change again.
    setSending(true);
    const isSaved = await update({
      accountId,
      body: getSubscriptionBody(accountId, subscription, formerIds),
    });
    setSending(false);
    if (!isSaved) {
      // Without an answer the edited user may have these by now: the next try takes away what it doesn't choose.
      if (userObj) setFormerIds([...new Set([...formerIds, ...subscription.geofenceIds])]);
      return;
    }
    // Not awaited: the message and the way back don't wait for the fresh data.
    void readAgain();
    showSnackbar(t('Geofence notification preferences set successfully'), { color: 'good' });
    // The user may have left during the request. Without this check, popTo would move them away
    // from whatever screen they had gone to.
    if (navigation.isFocused()) popTo('GeofenceSettingView');
  }

  return (
    <FormPage
      isSending={isSending}
      action={
        <View style={styles.actions}>
          <Button
            mode="outlined"
            style={styles.action}
            contentStyle={styles.button}
            onPress={navigation.goBack}
          >
            {t('cancel')}
          </Button>
          <Button
            mode="contained"
            loading={isBusy}
            disabled={isBusy || methods.length === 0}
            style={styles.action}
            contentStyle={styles.button}
            onPress={() => void onSubmit()}
          >
            {t('set')}
          </Button>
        </View>
      }
    >
      <Field heading="select user">
        <UserListDropDownMulti
          {...userPicker}
          accountId={accountId}
          setSelectedUser={(users) => setAccountUserIds(idsOf(users))}
        />
      </Field>
      {isMarsolvUser && (
        <>
          <OrDivider />
          <Field heading="select marsolv user">
            <UserListDropDownMulti
              {...userPicker}
              isMarsolvUser
              dontSendAccountId
              setSelectedUser={(users) => setStaffIds(idsOf(users))}
            />
          </Field>
        </>
      )}
      <Field heading="select geofence">
        <CheckBox
          title={withOneCapital(t('select all geofences'))}
          value={isForAll}
          onValueChange={setForAll}
        />
        <HubListDropDown
          value={geofences}
          disable={isForAll}
          AllSelected={isForAll}
          onChangeItem={setGeofences}
        />
      </Field>
      <Field heading="select notification method">
        {GEOFENCE_METHODS.map((method) => (
          <CheckBox
            key={method}
            title={withOneCapital(t(method))}
            value={methods.includes(method)}
            onValueChange={(isOn) =>
              setMethods(isOn ? [...methods, method] : methods.filter((other) => other !== method))
            }
          />
        ))}
      </Field>
      <AlertModal
        visible={alertVisible}
        title={complaint}
        buttons={[{ text: t('ok'), isPrimary: true }]}
        onClose={hideAlert}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', gap: 12 },
  action: { flex: 1 },
  button: { height: 44 },
});
