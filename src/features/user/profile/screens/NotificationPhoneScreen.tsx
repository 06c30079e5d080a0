import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useUserInConfig } from '@/core/config/ConfigProvider';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useTranslation } from '@/i18n';
import { FormPage } from '@/ui/controls/FormPage';
import { showSnackbar } from '@/ui/controls/snackbar';
import { FieldButton } from '@/ui/controls/TextField';
import { Typography } from '@/ui/text/Typography';
import { PhoneField } from '../components/PhoneField';
import { ReadOnlyField } from '../components/ReadOnlyField';
import { UpdateButton } from '../components/UpdateButton';
import { getAccountId } from '../getAccountId';
import { canSavePhones } from '../phoneNumbers';
import { resetUserState, updateUserStart } from '../state/userSettings';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    NotificationPhoneScreen: undefined;
  }
}

/** Only India has notification phones. */
const CALLING_CODE = '+91';
const NO_PHONES: string[] = [];

/** Several numbers can only be removed; the last one can be changed. */
export function NotificationPhoneScreen() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const user = useUserInConfig();
  const loading = useStateAtPath('userSettings.loading') ?? false;
  const updateSuccess = useStateAtPath('userSettings.updateSuccess');
  const error = useStateAtPath('userSettings.error');

  const stored = user?.notify_phones ?? NO_PHONES;
  const [phones, setPhones] = useState(stored);
  /** The answer to an earlier update of the login phone may still come in. */
  const [isSaving, setSaving] = useState(false);

  const update = () => {
    if (!user?.id) return;
    const notify_phones = phones.filter((phone) => phone.trim());
    dispatch(updateUserStart({ userData: { notify_phones }, acc_id: getAccountId(user), lang: 'en' }));
    setSaving(true);
  };

  const showOutcome = useEffectEvent(() => {
    if (updateSuccess) navigation.goBack();
    showSnackbar(error || t('notification_phone_updated'), {
      color: error ? 'error' : 'snackbarGreen',
      duration: 'long',
    });
    setSaving(false);
    dispatch(resetUserState());
  });
  const isAnswered = isSaving && Boolean(updateSuccess || error);
  useEffect(() => {
    if (isAnswered) showOutcome();
  }, [isAnswered]);

  return (
    <FormPage
      action={<UpdateButton loading={loading} disabled={!canSavePhones(stored, phones)} onPress={update} />}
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
                  onPress={() => setPhones(phones.filter((_, other) => other !== index))}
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
