import { useMixpanel } from './MixpanelProvider';

/** A route's key is its name, a hyphen and a suffix: "FuelScreen-x7" gives "Fuel". */
export const extractTabName = (target = '') => /[a-z]+/i.exec(target)?.[0].replace('Screen', '') ?? '';

/** The listeners with which a tab navigator reports the tabs that people look at. */
export function useMixpanelForTabs(screenName = 'Vehicle') {
  const mixpanel = useMixpanel();
  return {
    screenListeners: {
      focus: ({ target }: { target?: string }) =>
        mixpanel?.track(`AppV2: ${screenName} Tab Focused - ${extractTabName(target)}`),
    },
  };
}
