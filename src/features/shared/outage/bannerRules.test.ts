/*
 * Checks `getShownBanners` against a clock that stands still. Each row of the table changes one
 * thing or two in a banner and an audience that fit each other, and says whether the banner is
 * still shown. The limit on how many are shown at once has a test of its own.
 */
import { type BannerAudience, getShownBanners, type OutageBannerRecord } from './bannerRules';

const NOW = 1_000_000;
// The rules read `Date.now()` on each call, so a running clock would blur the edges of the window.
beforeEach(() => void jest.spyOn(Date, 'now').mockReturnValue(NOW));

/**
 * Begins and ends at `NOW`: it is shown only because neither `now > endTime` nor `now < startTime`
 * holds when all three are equal.
 */
const banner: OutageBannerRecord = {
  startTime: NOW,
  endTime: NOW,
  isEnabled: true,
  bannerText: 'Maintenance tonight',
  bannerType: 'info',
  clickableText: '',
  url: '',
  showAll: false,
};
const audience: BannerAudience = {
  isAmerican: false,
  isEuropean: false,
  currentScreen: 'VehicleScreen',
  isLoadingAccounts: false,
  accountParent: 'parent-1',
  excludedParent: '',
  user: { id: '1', role: 'admin', type: 'customer' },
};
/**
 * The text alone makes it a banner with a link; its `url` stays empty.
 */
const withLink = { clickableText: 'Read more' };

test.each<[string, Partial<OutageBannerRecord>, Partial<BannerAudience>, boolean]>([
  ['its window includes both ends', {}, {}, true],
  ['it is over', { startTime: 0, endTime: NOW - 1 }, {}, false],
  ['it has not begun', { startTime: NOW + 1, endTime: NOW + 2 }, {}, false],
  ['it is switched off', { isEnabled: false }, {}, false],
  ['it is for India only', {}, { isAmerican: true }, false],
  ['it is for everybody', { isEnabled: false, showAll: true }, { isEuropean: true }, true],
  ['an admin may follow its link', withLink, {}, true],
  ['others may not', withLink, { user: { id: '1', role: 'viewer', type: 'customer' } }, false],
  ['no account is chosen yet', withLink, { currentScreen: 'AccountScreen' }, false],
  ['the accounts are on their way', withLink, { isLoadingAccounts: true }, false],
  ['the account is under the excluded parent', withLink, { excludedParent: 'parent-1' }, false],
])('%s', (_, changes, situation, isShown) => {
  // The spread is shallow, so a row that changes the role has to give the whole `user` again.
  const shown = getShownBanners([{ ...banner, ...changes }], { ...audience, ...situation });
  expect(shown).toHaveLength(isShown ? 1 : 0);
});

test('a third banner waits until one of the first two is closed', () => {
  const banners = ['a', 'b', 'c'].map((bannerText) => ({ ...banner, bannerText }));
  const textsOf = (list: OutageBannerRecord[]) =>
    getShownBanners(list, audience).map((shown) => shown.bannerText);
  expect(textsOf(banners)).toEqual(['a', 'b']);
  // Leaving out the first entry does what closing it does to the list.
  expect(textsOf(banners.slice(1))).toEqual(['b', 'c']);
});
