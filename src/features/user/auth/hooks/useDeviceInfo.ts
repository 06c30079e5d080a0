import { useEffect, useState } from 'react';
import { Dimensions, PixelRatio } from 'react-native';
import { getDeviceFacts } from '@/platform/device';
import { describePhone, UNKNOWN_DEVICE } from '../deviceFacts';

/** What is known of the phone; the defaults stand until it has answered. */
export function useDeviceInfo() {
  const [device, setDevice] = useState(UNKNOWN_DEVICE);
  useEffect(() => {
    getDeviceFacts()
      .then((facts) => setDevice(describePhone(facts, Dimensions.get('screen'), PixelRatio.get())))
      .catch(() => {});
  }, []);
  return device;
}
