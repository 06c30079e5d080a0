import NetInfo from '@react-native-community/netinfo';
import type { Network } from './types';

export const getReachability: Network['getReachability'] = async () =>
  (await NetInfo.fetch()).isInternetReachable;

export const onReachabilityChange: Network['onReachabilityChange'] = (listener) =>
  NetInfo.addEventListener(({ isInternetReachable }) => listener(isInternetReachable));
