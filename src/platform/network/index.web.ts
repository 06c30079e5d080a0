import { hotspot } from '@/platform/browser/hotspot';
import type { Network } from './types';

const isReachable = () => navigator.onLine && !hotspot.getAddress();

export const getReachability: Network['getReachability'] = async () => isReachable();

export const onReachabilityChange: Network['onReachabilityChange'] = (listener) => {
  const report = () => listener(isReachable());
  const leaveHotspot = hotspot.onChange(report);
  window.addEventListener('online', report);
  window.addEventListener('offline', report);
  return () => {
    leaveHotspot();
    window.removeEventListener('online', report);
    window.removeEventListener('offline', report);
  };
};
