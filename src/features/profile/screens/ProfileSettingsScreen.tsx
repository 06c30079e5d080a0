/*
 * Shows the user's initial circle, in its settings page form, inside a scrolling page.
 */
import { ScrollView } from 'react-native';
import { UserInitialCircle } from '../components/UserInitialCircle';

export function ProfileSettingsScreen() {
  return (
    <ScrollView>
      <UserInitialCircle profileSettingPage />
    </ScrollView>
  );
}
