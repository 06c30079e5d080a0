/*
 * Takes in app links from two sources, the launch and the running app, and passes both through
 * receive. Short links are resolved by a request first, and the outcome goes to the store. The
 * returned kind stays 'unknown' until the launch address has been looked up.
 */
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { navigate } from '@/core/navigation/navigation';
import { getLaunchUrl, onUrl } from '@/platform/urls';
import { geturl } from '../api/geturl';
import { isAppLink, isShortLink } from '../links';
import { linkFailed, setLinkingUrl } from '../state/deepLinking';

type LaunchKind = 'unknown' | 'link' | 'icon';

/** Receives the links that start the app or reach it while it runs, and tells which of the two started it. */
export function useDeepLinking(): LaunchKind {
  const dispatch = useDispatch();
  const [launchKind, setLaunchKind] = useState<LaunchKind>('unknown');

  useEffect(() => {
    // Resolving takes time: if link B arrives while A is still being resolved, A's late outcome,
    // good or bad, is dropped.
    let newestLink = '';

    async function receive(link: string) {
      newestLink = link;
      try {
        const linkingUrl = isShortLink(link) ? await geturl(link) : link;
        if (link === newestLink) dispatch(setLinkingUrl({ linkingUrl }));
      } catch {
        if (link === newestLink) dispatch(linkFailed());
      }
    }

    // A failed lookup becomes null and counts as a start from the icon.
    getLaunchUrl()
      .catch(() => null)
      .then((link) => {
        const isLink = link !== null && isAppLink(link);
        setLaunchKind(isLink ? 'link' : 'icon');
        if (isLink) void receive(link);
      });
    // Returns what onUrl gives back, for React to call as the effect's cleanup.
    return onUrl((link) => {
      if (!isAppLink(link)) return;
      navigate('LinkingScreen');
      void receive(link);
    });
  }, [dispatch]);

  return launchKind;
}
