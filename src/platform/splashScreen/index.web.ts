import { recordCall } from '@/platform/browser/platformDouble';
import type { SplashScreen } from './types';

export const keepSplashScreen: SplashScreen['keepSplashScreen'] = () =>
  recordCall('splashScreen', 'keepSplashScreen');
export const hideSplashScreen: SplashScreen['hideSplashScreen'] = () =>
  recordCall('splashScreen', 'hideSplashScreen');
