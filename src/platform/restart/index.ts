import RNRestart from 'react-native-restart';
import type { RestartApp } from './types';

/** The reason outlives the restart; by it `getLaunchUrl` knows that the old link has been dealt with. */
export const restartApp: RestartApp = () => RNRestart.restart('restartApp');
