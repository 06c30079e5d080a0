/*
 * Tests the button and its list together, with the real storage module and i18n, so a choice is
 * checked in all the places it reaches: storage, the app's language, the button and the open list.
 * Spies stand in only for a failing write and for the phone's time zone.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStorage } from '@/core/storage/appStorage';
import i18n from '@/i18n';
import { renderWithTheme } from '@/ui/theme/renderWithTheme';
import { LanguageSelector } from './LanguageSelector';

/** Draws the button and waits until it has read what is stored. */
async function draw({ enableWithoutUser }: { enableWithoutUser: boolean }) {
  renderWithTheme(<LanguageSelector enableWithoutUser={enableWithoutUser} />);
  // The empty act lets the storage read and the state update after it finish, so the test doesn't
  // see the default by mistake.
  await act(async () => {});
}

const open = async () => {
  await draw({ enableWithoutUser: true });
  fireEvent.press(screen.getByRole('button'));
};
const choose = (name: string) => act(async () => fireEvent.press(screen.getByRole('radio', { name })));

beforeEach(async () => {
  // Removes the spies of the test before; a setItem that still rejects would make later choices
  // fail.
  jest.restoreAllMocks();
  await appStorage.removeItem('language');
  await i18n.changeLanguage('en');
});

test('a choice is stored, shown on the button and spoken by the app, and closes the list', async () => {
  await open();
  await choose('English (CA)');
  expect(await appStorage.getItem('language')).toBe('en_CA');
  expect(i18n.language).toBe('en_CA');
  await waitFor(() => expect(screen.queryByRole('radio')).toBeNull());
  expect(screen.getByText('English (CA)')).toBeOnTheScreen();
});

test('a choice that cannot be stored changes nothing and leaves the list open', async () => {
  // The write fails after the texts are loaded but before the parent's setter and i18n are called,
  // so neither changes.
  jest.spyOn(appStorage, 'setItem').mockRejectedValue(new Error('disk full'));
  await open();
  await choose('English (CA)');
  expect(i18n.language).toBe('en');
  expect(screen.getByRole('radio', { name: 'English (CA)' })).not.toBeChecked();
});

// getTimezoneOffset counts minutes behind UTC: -330 is UTC+5:30 and 300 is UTC-5.
test.each([
  ['Asia', -330, 'English (IN)'],
  ['North America', 300, 'English (US)'],
])('in %s a stored code that is not offered shows the default and stays stored', async (_, offset, name) => {
  // Must come before draw, since the default is picked during the first render.
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(offset);
  await appStorage.setItem('language', 'hi');
  await draw({ enableWithoutUser: false });
  expect(screen.getByText(name)).toBeOnTheScreen();
  expect(await appStorage.getItem('language')).toBe('hi');
});

// The code hi matches no row, so the button falls back to a default while the app still speaks
// Hindi. Choosing English (IN) overwrites the stored code with en.
test('Hindi has texts but is not among the six rows, and any choice replaces it', async () => {
  await appStorage.setItem('language', 'hi');
  await i18n.changeLanguage('hi');
  await open();
  expect(screen.getAllByRole('radio')).toHaveLength(6);
  await choose('English (IN)');
  expect(await appStorage.getItem('language')).toBe('en');
  expect(i18n.t('fuel')).toBe('Fuel');
});

test('without permission the button does not open the list', async () => {
  // There is no user with the permission here, so only enableWithoutUser could enable the button.
  await draw({ enableWithoutUser: false });
  fireEvent.press(screen.getByRole('button'));
  expect(screen.queryByRole('radio')).toBeNull();
});
