import { useNavigation } from '@react-navigation/native';
import { LogBox } from 'react-native';
import type { DatePickerOptions, DatePickerParams } from './datePickerOptions';

/** Asks the user for a period, in a screen above the caller's. Closed without Submit, it answers nothing. */
export function useDatePicker(options: DatePickerOptions) {
  const navigation = useNavigation();
  const openDatePicker = (onValueChange: DatePickerParams['onValueChange']) => {
    // The function needs to outlive neither the app nor the screen, so it may travel with the route.
    LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);
    navigation.navigate('ModalNavigator', {
      screen: 'DateRangePickerScreen',
      params: { ...options, onValueChange },
    });
  };
  return { openDatePicker };
}
