import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { getConfig, setConfig } from '@/core/config/configStore';
import { BASE_URLS, guessRegionByClock } from '@/core/env/regions';
import { isOrtexBuild } from '@/core/env/variants';
import { resetTo } from '@/core/navigation/navigation';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getEntityDetailsByToken } from '@/features/data/entity/state/entity';
import type { EntityRecord } from '@/features/data/entity/types';
import { getVehicleById } from '@/features/data/vehicle/state/actions/records';
import { readStoredSession, validateStoredToken } from '@/features/services/session/api/validateStoredToken';
import { loadRegionalConfig } from '@/features/services/session/loadRegionalConfig';
import { useTranslation } from '@/i18n';
import { hideSplashScreen } from '@/platform/splashScreen';
import { showSnackbar } from '@/ui/controls/snackbar';
import { getDestination } from '../destination';
import { getTempToken } from '../links';
import { setLinkingUrl } from '../state/deepLinking';

/**
 * A start through a link skips the splash screen, which otherwise restores the session and its region. And if a failed
 * start has led to the login form, another region may have been chosen there since.
 */
async function restoreSession() {
  const { token, baseUrl } = await readStoredSession();
  setConfig({ ...(token ? { token } : {}), ...(baseUrl ? { baseUrl } : {}) });
  return { isFirstStart: !token && !baseUrl };
}

async function restorePerson() {
  await validateStoredToken();
  setConfig({ accountId: getConfig().user?.accountId });
}

/** What a screen may show depends on the user's type and the region's switches, and a link can come before either. */
async function loadAccess() {
  const { token, user, userTypeFeatureConfig } = getConfig();
  if (!token) return;
  await Promise.all([!user && restorePerson(), !userTypeFeatureConfig && loadRegionalConfig()]);
}

/** Exchanges the pending link for what it stands for and replaces the linking screen by the screen that shows it. */
export function useLinkRouting(): void {
  const dispatch = useDispatch();
  const { t } = useTranslation();
  const navigation = useNavigation();
  const linkingUrl = useStateAtPath('deeplinking.linkingUrl');
  const hasFailed = useStateAtPath('deeplinking.hasFailed');

  const leave = useEffectEvent(() => {
    dispatch(setLinkingUrl({ linkingUrl: null }));
    showSnackbar(t('something went wrong'), { color: 'error' });
    hideSplashScreen();
    if (navigation.canGoBack()) navigation.goBack();
    else resetTo('SplashScreen');
  });

  const open = useEffectEvent((entity: EntityRecord | undefined) => {
    const destination = entity && getDestination(entity);
    if (!destination) {
      leave();
      return;
    }
    dispatch(setLinkingUrl({ linkingUrl: null }));
    const { screen, params, vehicleId } = destination;
    // The link's alert is for anybody, its vehicle is not.
    if (vehicleId && getConfig().token) dispatch(getVehicleById([vehicleId], { getSpecs: true }));
    navigation.dispatch(StackActions.replace('ModalNavigator', { screen, params }));
    hideSplashScreen();
  });

  const exchange = useEffectEvent(async (tempToken: string, isAwaited: () => boolean) => {
    const stored = getConfig().user ? undefined : await restoreSession().catch(() => undefined);
    await loadAccess();
    // A late exchange would take the place of a newer link's.
    if (!isAwaited()) return;
    const ask = (answer: typeof open) =>
      dispatch(
        getEntityDetailsByToken(tempToken, false, (entity) => {
          if (isAwaited()) answer(entity);
        }),
      );
    ask((entity) => {
      const region = stored?.isFirstStart && !isOrtexBuild && guessRegionByClock();
      // A build may have no address for that region.
      const baseUrl = region && BASE_URLS[region];
      if (entity || !baseUrl) return open(entity);
      // A shared link reaches people who have never opened the app, and whose region isn't the build's own.
      setConfig({ baseUrl });
      ask(open);
    });
  });

  useEffect(() => {
    if (hasFailed) leave();
  }, [hasFailed]);

  useEffect(() => {
    if (!linkingUrl) return;
    const tempToken = getTempToken(linkingUrl);
    if (!tempToken) return leave();

    // Going back or opening another link ends the wait for this one.
    let isAwaited = true;
    void exchange(tempToken, () => isAwaited);
    return () => {
      isAwaited = false;
    };
  }, [linkingUrl]);
}
