import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { act, render } from '@testing-library/react-native';
import { DateTimePicker } from './index.tsx';

jest.mock('@react-native-community/datetimepicker', () => ({
  DateTimePickerAndroid: { open: jest.fn(), dismiss: jest.fn() },
}));

const at = (day: number, hour: number) => new Date(2026, 2, day, hour);
const shown = () => jest.mocked(DateTimePickerAndroid.open).mock.lastCall?.[0];
const choose = (date: Date) => act(() => shown()?.onValueChange?.({} as never, date));

test.each([
  { time: at(11, 8), chosen: at(11, 8) },
  { time: at(11, 15), chosen: at(11, 10) },
])('Android asks for the day, then for its time, and keeps to the limit: $time', ({ time, chosen }) => {
  const onConfirm = jest.fn();
  const rest = { labels: { confirm: 'OK', cancel: 'Cancel' }, onConfirm, onCancel: jest.fn() };
  render(<DateTimePicker visible mode="datetime" value={at(9, 7)} maximumDate={at(11, 10)} {...rest} />);
  choose(at(11, 7));
  expect(shown()).toMatchObject({ mode: 'time', value: at(11, 7) });
  choose(time);
  expect(onConfirm.mock.calls).toEqual([[chosen]]);
});
