/*
 * Runs the dialog from the fetched message to the call of `share`, with the request and the
 * sharing platform mocked. The message alone decides which buttons appear.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { httpGet } from '@/core/http/httpGet';
import { share } from '@/platform/sharing';
import { renderWithTheme } from '@/ui/theme/renderWithTheme';
import type { ShareableMessage } from '../api/getShareableLink';
import { ShareDetails } from './ShareDetails';

jest.mock('@/core/http/httpGet', () => ({ httpGet: jest.fn() }));
jest.mock('@/platform/sharing', () => ({ share: jest.fn() }));

/**
 * Plays the button outside the details: it takes the function last given to `shareHandler` and
 * calls it, and `act` waits for the fetch.
 */
async function offer(notification_msg: ShareableMessage) {
  jest
    .mocked(httpGet<unknown>)
    .mockResolvedValue({ status: { code: 200 }, result: { notification_msg } } as never);
  const shareHandler = jest.fn();
  renderWithTheme(
    <ShareDetails entityId="v1-fuel_chori-17" shareHandler={shareHandler}>
      {null}
    </ShareDetails>,
  );
  await act(shareHandler.mock.lastCall[0]);
}

/** Doesn't wait for what the press began: a sheet may stay open. */
const press = (name: RegExp) => act(async () => void fireEvent.press(screen.getByLabelText(name)));

test('one sheet at a time, and another after a failure', async () => {
  // The promise sets this as soon as it is made, and stays pending like an open sheet until the
  // test calls it.
  let fail = () => {};
  jest.mocked(share).mockReturnValue(
    new Promise((_, reject) => {
      fail = reject;
    }),
  );
  await offer({
    title: 'Theft',
    content: '40 L are gone.\nClick here for more details',
    url: 'https://link',
  });
  await press(/share info/i);
  await press(/share link/i);
  await act(async () => fail());
  await press(/share link/i);
  // Three presses, two calls: the link pressed during the first share was dropped. In the message,
  // the line break before the removed sentence and the one before the link leave a blank line.
  expect(jest.mocked(share).mock.calls).toEqual([
    [{ title: 'Theft', message: 'Theft\n\n40 L are gone.\n\nhttps://link' }],
    [{ title: '', message: 'https://link' }],
  ]);
});

test('a message without a title can only be shared as a picture', async () => {
  // An empty content is still a string and passes; only a missing one is turned down.
  await offer({ content: '' });
  // The heading comes from the id: the middle of `v1-fuel_chori-17` is read as `fuel theft`.
  expect(screen.getByText(/^Share fuel theft Details$/i)).toBeTruthy();
  expect(screen.getByLabelText(/screenshot/i)).toBeTruthy();
  expect(screen.queryByLabelText(/share link/i)).toBeNull();
});

test('a message without content opens nothing', async () => {
  await offer({ title: 'Theft' });
  expect(screen.queryByLabelText(/screenshot/i)).toBeNull();
});
