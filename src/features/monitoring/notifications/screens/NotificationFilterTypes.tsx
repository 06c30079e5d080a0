/*
 * Edits the channels and, for some types, the language of a single alert type. The route supplies
 * the starting row, and changes stay in local state until save sends them. After a successful save
 * the new values go to three places: the held alert user, the list that opened this screen, and,
 * for people who edit their own settings, the accounts in the store. Leaving without saving
 * discards the changes.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { type ComponentProps, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Divider } from 'react-native-paper';
import { useStore } from 'react-redux';
import { getConfig } from '@/core/config/configStore';
import type { RouteParamList } from '@/core/navigation/routeParams';
import type { NotificationMethod } from '@/core/records/user';
import type { AppState } from '@/core/store/appState';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';
import { CheckBox } from '@/ui/controls/CheckBox';
import { showSnackbar } from '@/ui/controls/snackbar';
import { useHeldFields } from '@/ui/controls/useHeldFields';
import { startCase, withOneCapital } from '@/ui/text/textCase';
import { editsForOthers } from '../access';
import { BackBar } from '../components/BackBar';
import { LanguageMenu } from '../components/settings/LanguageMenu';
import { SettingRow } from '../components/settings/SettingRow';
import { useAlertUser } from '../hooks/useAlertUser';
import { useCurrentNotificationsAccount } from '../hooks/useCurrentNotificationsAccount';
import { useTypeUpdate } from '../hooks/useTypeUpdate';
import { refreshAccounts } from '../refreshAccounts';
import {
  getChannelsOn,
  getSaveBody,
  getSharedChannels,
  getTypeLabel,
  isSmsAvailable,
  LANG_PREF_ALERT_TYPES,
  rowWith,
  withSavedType,
} from '../typeSettings';

/** The channels and the language of one alert type. */
export function NotificationFilterTypes() {
  const { t } = useTranslation();
  const store = useStore<AppState>();
  const navigation = useNavigation();
  const { item, changeValueHandler } =
    useRoute<RouteProp<RouteParamList, 'NotificationFilterTypesScreen'>>().params;
  const type = item.name;
  const { user, changeUser } = useAlertUser();
  const { currentAccountId: accountId } = useCurrentNotificationsAccount();
  const update = useTypeUpdate();
  const [row, setRow] = useState(item);
  // Each step may be missing for a user who never set this type, and an empty preference counts as
  // missing as well; English is then preselected.
  const [language, setLanguage] = useState(user?.notification_config?.alert?.[type]?.lang_pref || 'en');
  const [isSaving, setSaving] = useState(false);
  const heldStyle = useHeldFields(isSaving);

  // The local copies are updated only after the server accepts. On a failure the function stops
  // early, leaving the screen open with the choices still in place for another try.
  async function save(): Promise<void> {
    setSaving(true);
    // The body is built from the subject that update passes in, not from the user rendered here.
    const isSaved = await update([type], (subject) => getSaveBody(subject, { row, language }));
    setSaving(false);
    if (!isSaved) return;
    changeUser((held) => withSavedType(held, accountId, { row, language }));
    changeValueHandler?.(row);
    // Someone who edits for others hasn't changed their own accounts, so the refresh is skipped.
    // The config is read at this moment rather than at render.
    if (!editsForOthers(getConfig().user)) void refreshAccounts(store);
    showSnackbar(withOneCapital(t('changes saved')));
    // Skipped if the user left during the save, as going back would then close a different screen.
    if (navigation.isFocused()) navigation.goBack();
  }

  // Derived from the channels, not stored: switching off the last one also switches off the
  // 'enabled' box.
  const isEnabled = getChannelsOn(row).length > 0;
  const shared = getSharedChannels(user, accountId, type);
  // Builds the value and handler for one channel's toggle, to be spread onto it.
  const channel = (name: NotificationMethod) => ({
    value: row[name],
    // While the type is off, a tap starts from the shared channels instead of the empty row. With
    // push shared, turning on email gives push and email; once the type is on, a tap changes just
    // its own channel.
    onValueChange: (isOn: boolean) => setRow({ ...(isEnabled ? row : rowWith(type, shared)), [name]: isOn }),
  });

  return (
    <>
      <BackBar title={startCase(t(getTypeLabel(type).toLowerCase()))} />
      <ScrollView contentContainerStyle={[styles.content, heldStyle]}>
        <Toggle
          icon="done-all"
          label={withOneCapital(t('enabled'))}
          value={isEnabled}
          onValueChange={(isOn) => {
            // Enabling must turn on at least one channel, or the box would fall back to off at
            // once. Push stands in when nothing is shared.
            const usual = shared.length > 0 ? shared : (['push'] as const);
            setRow(rowWith(type, isOn ? usual : []));
          }}
        />
        <Divider />
        {isSmsAvailable(type) && <Toggle icon="chat-outline" label={t('SMS')} {...channel('sms')} />}
        <Toggle icon="notifications-none" label={startCase(t('push notifications'))} {...channel('push')} />
        <Toggle icon="mail-outline" label={startCase(t('email'))} {...channel('email')} />
        {LANG_PREF_ALERT_TYPES.includes(type) && (
          <LanguageMenu notificationLanguage={language} setNotificationLanguage={setLanguage} />
        )}
        <Button
          mode="contained"
          icon="check"
          loading={isSaving}
          disabled={isSaving}
          onPress={() => void save()}
          style={styles.save}
          contentStyle={styles.saveContent}
        >
          {t('save')}
        </Button>
      </ScrollView>
    </>
  );
}

type ToggleProps = Pick<ComponentProps<typeof SettingRow>, 'icon' | 'label'> &
  Pick<ComponentProps<typeof CheckBox>, 'value' | 'onValueChange'>;

/**
 * The label is given to the box as well, so a screen reader can name it apart from the row's text.
 */
function Toggle({ icon, label, ...box }: ToggleProps) {
  return (
    <SettingRow icon={icon} label={label}>
      <CheckBox accessibilityLabel={label} {...box} />
    </SettingRow>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 30 },
  save: { alignSelf: 'flex-end', margin: 16 },
  saveContent: { height: 44 },
});
