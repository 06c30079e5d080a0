/*
 * Offers the choice between two message languages in a settings row. It holds no state: the parent
 * passes the current code and gets the newly picked one.
 */
import { StyleSheet, View } from 'react-native';
import { DropDownPickerWrapper } from '@/ui/controls/DropDownPickerWrapper';
import { SettingRow } from './SettingRow';

/**
 * The values are what the parent receives and stores; Hindi goes by "hin", not by the two-letter
 * "hi".
 */
const LANGUAGES = [
  { label: 'English', value: 'en' },
  { label: 'Hindi', value: 'hin' },
];

interface Props {
  notificationLanguage: string;
  setNotificationLanguage: (code: string) => void;
}

/** The language of the messages, which is not that of the app. */
export function LanguageMenu({ notificationLanguage, setNotificationLanguage }: Props) {
  return (
    <View style={styles.above}>
      <SettingRow icon="language" label="Language">
        <View style={styles.menu}>
          <DropDownPickerWrapper
            items={LANGUAGES}
            value={notificationLanguage}
            placeholder="Language"
            onChange={setNotificationLanguage}
          />
        </View>
      </SettingRow>
    </View>
  );
}

/**
 * The zIndex raises this row over its siblings, which could otherwise cover the opened menu.
 */
const styles = StyleSheet.create({ above: { zIndex: 1 }, menu: { width: '50%' } });
