import { hide, preventAutoHideAsync } from 'expo-splash-screen';
import type { SplashScreen } from './types';

export const keepSplashScreen: SplashScreen['keepSplashScreen'] = () => void preventAutoHideAsync();
export const hideSplashScreen: SplashScreen['hideSplashScreen'] = () => hide();
