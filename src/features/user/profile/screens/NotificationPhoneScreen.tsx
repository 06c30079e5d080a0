/*
 * Edits the user's notification phones in a local copy, which is sent as a whole on update. Two or
 * more numbers are shown as rows with a delete button, a single one or none as a phone field, and
 * the page switches to the field when a deletion leaves one. A successful save leaves the screen
 * and confirms with a snackbar; after a failure the edits stay.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useUserInConfig } from '@/core/config/ConfigProvider';
import { useLeaveScreen } from '@/core/navigation/useLeaveScreen';
import { useTranslation } from '@/i18n';
import { FormPage } from '@/ui/controls/FormPage';
import { shielding } from '@/ui/controls/secondTap';
import { showSnackbar } from '@/ui/controls/snackbar';
import { FieldButton } from '@/ui/controls/TextField';
import { useSave } from '@/ui/controls/useSave';
import { Typography } from '@/ui/text/Typography';
import { PhoneField } from '../components/PhoneField';
import { ReadOnlyField } from '../components/ReadOnlyField';
import { UpdateButton } from '../components/UpdateButton';
import { getUpdateError } from '../failures';
import { getAccountId } from '../getAccountId';
import { canSavePhones } from '../phoneNumbers';
import { updateUserStart } from '../state/userSettings';
import { updateUser } from '../workers';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    NotificationPhoneScreen: undefined;
  }
}

/** Only India has notification phones. */
const CALLING_CODE = '+91';
/**
 * Stands in for a missing list, so that the code below can count on an array.
 */
const NO_PHONES: string[] = [];

/** Several numbers can only be removed; the last one can be changed. */
export function NotificationPhoneScreen() {
  const { t } = useTranslation();
  const leave = useLeaveScreen();
  const user = useUserInConfig();
  const { isSending, send } = useSave(updateUser);

  const stored = user?.notify_phones ?? NO_PHONES;
  // Takes the stored list only on the first render. If the user's record changes later, stored
  // follows it and the edits stay, so the button then compares them with the new list.
  const [phones, setPhones] = useState(stored);

  const onSaved = () => {
    leave();
    showSnackbar(t('notification_phone_updated'), { color: 'snackbarGreen', duration: 'long' });
  };
  // userData carries all the numbers that remain, not the ones that were removed.
  const update = () => {
    // Without a user id a press does nothing.
    if (!user?.id) return;
    // canSavePhones looks only at the length of the first number, so blank entries further down
    // are dropped here: "9822012345" and "" go out as one number.
    const notify_phones = phones.filter((phone) => phone.trim());
    const change = { userData: { notify_phones }, acc_id: getAccountId(user), lang: 'en' };
    send(updateUserStart(change)).then(onSaved, (failure) =>
      showSnackbar(t(getUpdateError(failure)), { color: 'error', duration: 'long' }),
    );
  };

  // A row is removed by its position. With A, A, B the first button leaves A, B, where removal by
  // value would take both A and leave only B. The update button needs a first number of ten
  // characters and a list that differs from the stored one in more than its order, so it is
  // disabled when the page opens.
  return (
    <FormPage
      isSending={isSending}
      action={<UpdateButton loading={isSending} disabled={!canSavePhones(stored, phones)} onPress={update} />}
    >
      {phones.length > 1 ? (
        <View style={{ gap: 8 }}>
          <Typography translatable startCase semiBold size={15} color="superDarkGrey">
            phone no
          </Typography>
          {phones.map((phone, index) => (
            <ReadOnlyField
              // biome-ignore lint/suspicious/noArrayIndexKey: nothing keeps a number from being there twice
              key={index}
              value={`${CALLING_CODE} ${phone}`}
              end={
                <FieldButton
                  icon="delete-outline"
                  label={`${t('remove')} ${phone}`}
                  onPress={shielding(() => setPhones(phones.filter((_, other) => other !== index)))}
                />
              }
            />
          ))}
        </View>
      ) : (
        <PhoneField
          callingCode={CALLING_CODE}
          number={phones[0] ?? ''}
          onChange={(phone) => setPhones([phone])}
          placeholder="enter phone number"
        />
      )}
    </FormPage>
  );
}
