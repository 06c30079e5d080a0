import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import type { Network, Reachability } from './types';

const PATIENCE = 5000;

/** Android's library says "no" until the system has reported its network, iOS's nothing until a test page has answered. */
const toReachability = ({ type, isInternetReachable }: NetInfoState): Reachability =>
  type === 'unknown' && !isInternetReachable ? null : isInternetReachable;

export const onReachabilityChange: Network['onReachabilityChange'] = (listener) =>
  NetInfo.addEventListener((state) => listener(toReachability(state)));

/** Waits some seconds for the first yes or no. */
export const getReachability: Network['getReachability'] = () =>
  new Promise((resolve) => {
    const answer = (reachable: Reachability) => {
      clearTimeout(timer);
      resolve(reachable);
      // The library may call the listener before it has returned `stop`.
      queueMicrotask(() => stop());
    };
    const timer = setTimeout(answer, PATIENCE, null);
    const stop = onReachabilityChange((reachable) => reachable !== null && answer(reachable));
  });
