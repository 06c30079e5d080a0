/*
 * Mounts the picker on top of a blank opener in a real stack and drives it through the texts on
 * screen. The reported value, the analytics event and the closing all land in one array, so a
 * single comparison checks what happened and in which order. The clock stands at 12 March 2025,
 * 10:00, which keeps the expected ranges fixed.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithTheme } from '@/ui/theme/renderWithTheme';
import { DateRangePickerScreen } from './DateRangePickerScreen';
import type { DatePickerOptions } from './datePickerOptions';

/**
 * Jest hoists the mock above the imports and lets its factory use outer variables only when their
 * names start with "mock".
 */
const mockEvents: unknown[] = [];
jest.mock('@/core/analytics/MixpanelProvider', () => ({
  useMixpanel: () => ({ track: (event: string) => mockEvents.push(event) }),
}));

const Stack = createStackNavigator();
const now = new Date(2025, 2, 12, 10, 0);

function openPicker(options: DatePickerOptions = {}) {
  const params = { ...options, onValueChange: (value: unknown) => mockEvents.push(value) };
  const routes = [{ name: 'Opener' }, { name: 'DateRangePickerScreen', params }];
  // Index 0 means that the opener is on top again, so the picker has gone.
  const watchRoutes = (state?: { index: number }) => state?.index === 0 && mockEvents.push('closed');
  renderWithTheme(
    <NavigationContainer initialState={{ routes }} onStateChange={watchRoutes}>
      <Stack.Navigator>
        <Stack.Screen name="Opener">{() => null}</Stack.Screen>
        <Stack.Screen name="DateRangePickerScreen" component={DateRangePickerScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

beforeEach(() => {
  jest.useFakeTimers({ now });
  // Emptied in place, because the mock and the route's callback push to this same array.
  mockEvents.length = 0;
});
afterEach(() => jest.useRealTimers());

const tabs = () => screen.getAllByRole('tab').map((tab) => tab.props.accessibilityLabel.toLowerCase());

test.each<[DatePickerOptions, string[]]>([
  [{}, ['day', 'week', 'month']],
  [{ timeEnabled: true, disableDay: true }, ['time', 'week', 'month']],
  [{ customTabEnabled: true }, ['day', 'week', 'month', 'custom']],
])('%j shows the tabs %j', (options, expected) => {
  openPicker(options);
  expect(tabs()).toEqual(expected);
});

test('an untouched picker closes and reports nothing', () => {
  openPicker();
  fireEvent.press(screen.getByText('Submit'));
  expect(mockEvents).toEqual(['closed']);
});

test('a preset is worked out at Submit and reported once, before the picker closes', () => {
  openPicker({ futureDisabled: true });
  fireEvent.press(screen.getByText('Last 7 days'));
  // Five minutes after the choice, so the end must come out as 10:05 and not 10:00.
  const submittedAt = now.getTime() + 5 * 60_000;
  jest.setSystemTime(submittedAt);
  const submit = screen.getByText('Submit');
  fireEvent.press(submit);
  fireEvent.press(submit);
  expect(mockEvents).toEqual([
    { startTime: new Date(2025, 2, 5).getTime(), endTime: submittedAt, timeString: 'Last 7 days' },
    'AppV2: Date Picker- Tab-Day',
    'closed',
  ]);
});

test('a custom button lets go of the preset, so that what is shown is sent', () => {
  openPicker();
  fireEvent.press(screen.getByText('Last 2 days'));
  // Text matches must be whole, so this finds the start button and not the preset's subtitle "11
  // Mar 2025 - 12 Mar 2025".
  fireEvent.press(screen.getByText('11 Mar 2025'));
  expect(screen.getByText('5 Mar 2025')).toBeTruthy();
  fireEvent.press(screen.getByText('Submit'));
  expect(mockEvents[0]).toMatchObject({ timeString: '5 Mar 2025 - 12 Mar 2025' });
});
