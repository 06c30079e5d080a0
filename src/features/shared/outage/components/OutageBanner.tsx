/*
 * Joins the fetched banners to the rules on who may see them and draws those that pass. The choice
 * is made anew at each render, so closing one, which takes it out of the list, lets the next move
 * up. All links share one modal.
 */
import { useState } from 'react';
import {
  useBaseUrlInConfig,
  useCurrentAccountIdInConfig,
  useUserInConfig,
} from '@/core/config/ConfigProvider';
import { buildConfig } from '@/core/env/buildConfig';
import { isAmericanUrl, isEuropeanUrl } from '@/core/env/regions';
import { useCurrentScreen } from '@/core/navigation/useCurrentScreen';
import { useAccountConfigValue } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { ErrorBoundary } from '@/ui/controls/ErrorBoundary';
import { getShownBanners } from '../bannerRules';
import { useOutageApi } from '../hooks/useOutageApi';
import { BannerItem } from './BannerItem';
import { DetailModal } from './DetailModal';

/** Notices of the operator above all screens of the drawer, two at the most. */
export const OutageBanner = () => (
  <ErrorBoundary fallback={null}>
    <Banners />
  </ErrorBoundary>
);

/**
 * Apart from `OutageBanner` because a boundary catches only what is thrown beneath it, and the
 * hooks here may throw too.
 */
function Banners() {
  const { outageInfo, hideBanner } = useOutageApi();
  const { currentScreen } = useCurrentScreen();
  /** The screen that it was opened from shows it; a tapped push leads to another. */
  const [opened, setOpened] = useState<{ url: string; screen: string }>();
  const baseUrl = useBaseUrlInConfig();
  const accountParent = useAccountConfigValue('parent', useCurrentAccountIdInConfig());

  // Two of the values come from hooks called right here, so nothing may return before this call.
  const shown = getShownBanners(outageInfo, {
    isAmerican: isAmericanUrl(baseUrl),
    isEuropean: isEuropeanUrl(baseUrl),
    currentScreen,
    isLoadingAccounts: Boolean(useStateAtPath('accountList.fetching')),
    accountParent: accountParent ?? '',
    excludedParent: buildConfig.OUTAGE_BANNER_EXCLUDED_PARENT_ID,
    user: useUserInConfig(),
  });

  // Filtering keeps the objects themselves, which is why `indexOf` finds a shown banner and
  // `hideBanner` can remove it. With nothing opened, `undefined` equals no screen's name and the
  // modal stays shut.
  return (
    <>
      {shown.map((banner) => (
        <ErrorBoundary key={outageInfo.indexOf(banner)} fallback={null}>
          <BannerItem
            banner={banner}
            onClose={() => hideBanner(banner)}
            onOpenLink={() => setOpened({ url: banner.url, screen: currentScreen })}
          />
        </ErrorBoundary>
      ))}
      <DetailModal
        visible={opened?.screen === currentScreen}
        url={opened?.url ?? ''}
        onClose={() => setOpened(undefined)}
      />
    </>
  );
}
