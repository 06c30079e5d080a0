import type { Network } from './types';

export const getReachability: Network['getReachability'] = async () => navigator.onLine;

export const onReachabilityChange: Network['onReachabilityChange'] = (listener) => {
  const report = () => listener(navigator.onLine);
  window.addEventListener('online', report);
  window.addEventListener('offline', report);
  return () => {
    window.removeEventListener('online', report);
    window.removeEventListener('offline', report);
  };
};
