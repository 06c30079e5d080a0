import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { navigate, navigationRef, resetTo } from '@/core/navigation/navigation';
import { onUrl } from '@/platform/urls';
import { geturl } from '../api/geturl';
import { getLaunchLink } from '../getLaunchLink';
import { isAppLink, isShortLink } from '../links';
import { linkFailed, setLinkingUrl } from '../state/deepLinking';

type LaunchKind = 'unknown' | 'link' | 'icon';

/** The splash screen leads to the home screen in its own time, which must not take a link's place. */
function openLinkingScreen(): void {
  if (navigationRef.getCurrentRoute()?.name === 'SplashScreen') resetTo('LinkingScreen');
  else navigate('LinkingScreen');
}

const resolveLink = async (link: string) => (isShortLink(link) ? geturl(link) : link);

/** Receives the links that start the app or reach it while it runs, and tells which of the two started it. */
export function useDeepLinking(): LaunchKind {
  const dispatch = useDispatch();
  const [launchKind, setLaunchKind] = useState<LaunchKind>('unknown');

  useEffect(() => {
    let newestLink = '';

    async function receive(link: string) {
      newestLink = link;
      // Ends the wait for an older link.
      dispatch(setLinkingUrl({ linkingUrl: null }));
      try {
        const linkingUrl = await resolveLink(link);
        if (link === newestLink) dispatch(setLinkingUrl({ linkingUrl }));
      } catch {
        if (link === newestLink) dispatch(linkFailed());
      }
    }

    getLaunchLink().then((link) => {
      setLaunchKind(link ? 'link' : 'icon');
      if (link) void receive(link);
    });
    return onUrl((link) => {
      if (!isAppLink(link)) return;
      openLinkingScreen();
      void receive(link);
    });
  }, [dispatch]);

  return launchKind;
}
