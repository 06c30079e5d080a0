import { act, render, screen } from '@testing-library/react-native';
import { addDevMenuItem } from '@/platform/devMenu';
import { restartApp } from '@/platform/restart';
import { AppDev } from './AppDev';

jest.mock('./App', () => ({ App: 'app' }));
jest.mock('./catalogue/LazyCatalogueRoot', () => ({ LazyCatalogueRoot: 'catalogue' }));
jest.mock('@/platform/devMenu', () => ({ addDevMenuItem: jest.fn() }));
jest.mock('@/platform/restart', () => ({ restartApp: jest.fn() }));

test.each([
  [null, 'app', 'true'],
  ['TRUE', 'app', 'true'],
  ['true', 'catalogue', 'false'],
])('the flag %s shows the %s, and the menu stores "%s" before it reloads', async (flag, shown, next) => {
  localStorage.clear();
  if (flag) localStorage.setItem('showsCatalogue', flag);
  const flagsAtRestart: unknown[] = [];
  jest
    .mocked(restartApp)
    .mockImplementation(() => flagsAtRestart.push(localStorage.getItem('showsCatalogue')));

  render(<AppDev />);
  expect(screen.root.type).toBe('app');
  await act(async () => {});
  expect(screen.root.type).toBe(shown);

  await act(async () => jest.mocked(addDevMenuItem).mock.lastCall?.[1]());
  expect(flagsAtRestart).toEqual([next]);
});
