/*
 * Creates the analytics client and shares it with the components below through a context.
 */
import { createContext, type ReactNode, useContext, useState } from 'react';
import { buildConfig } from '@/core/env/buildConfig';
import { createAnalytics } from '@/platform/analytics';
import type { AnalyticsClient } from '@/platform/analytics/types';

const AnalyticsContext = createContext<AnalyticsClient | undefined>(undefined);

export function MixpanelProvider({ children }: { children: ReactNode }) {
  // React calls the initialiser on mounting only, so later redraws keep this client instead of
  // creating another.
  const [client] = useState(() => createAnalytics(buildConfig.MIXPANEL_TOKEN));
  return <AnalyticsContext value={client}>{children}</AnalyticsContext>;
}

/** Nothing in a build without analytics. */
export const useMixpanel = () => useContext(AnalyticsContext);
