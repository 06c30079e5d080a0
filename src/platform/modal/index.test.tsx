import { act, render, screen } from '@testing-library/react-native';
import { Modal as NativeModal } from 'react-native';
import { Modal as PhoneModal } from './index.ios.tsx';
import { Modal } from './index.tsx';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const isAskedFor = () => screen.UNSAFE_getByType(NativeModal).props.visible;
const tellShown = () => act(() => screen.UNSAFE_getByType(NativeModal).props.onShow?.({} as never));
const askedWithin = (duration: number) => {
  const times = Array.from({ length: duration / 50 }, () => {
    act(() => jest.advanceTimersByTime(50));
    return isAskedFor();
  });
  return times.filter((isAsked, index) => isAsked && times[index - 1] === false).length;
};

test('an iPhone that refuses a modal is asked again until it shows', () => {
  const { unmount } = render(<PhoneModal />);
  // Whether this phone tells at all isn't known yet.
  expect(askedWithin(3000)).toBe(0);
  tellShown();
  unmount();

  render(<PhoneModal />);
  expect(askedWithin(3000)).toBe(2);
  tellShown();
  expect(askedWithin(3000)).toBe(0);
  expect(isAskedFor()).toBe(true);
});

test.each([
  ['none', 1050, 1],
  ['slide', 2950, 0],
] as const)('animation "%s": a modal that takes %d ms to show stays', (animationType, late, again) => {
  const { unmount } = render(<PhoneModal />);
  tellShown();
  unmount();

  render(<PhoneModal animationType={animationType} />);
  expect(askedWithin(late)).toBe(0);
  tellShown();
  expect(askedWithin(5000)).toBe(again);
  expect(isAskedFor()).toBe(true);
});

test('a modal beside another is an error, one inside it is not', () => {
  const complain = jest.spyOn(console, 'error').mockReturnValue();
  const { rerender } = render(
    <Modal>
      <Modal />
    </Modal>,
  );
  expect(complain).not.toHaveBeenCalled();
  rerender(
    <>
      <Modal />
      <Modal />
    </>,
  );
  expect(complain).toHaveBeenCalledTimes(1);
});
