import type { DeviceFacts as PhoneFacts } from '@/platform/device/types';

/** The phone as analytics gets to know it. */
export interface DeviceFacts {
  totalMemory: string;
  freeStorage: string;
  totalROM: string;
  displaySize: {
    /** In layout points. */
    width: number;
    height: number;
    /** In physical pixels. */
    resolutionWidth: number;
    resolutionHeight: number;
    /** The diagonal. */
    physicalSize: string;
  };
  deviceName: string;
  deviceModel: string;
  cpu: string;
}

export const UNKNOWN_DEVICE: DeviceFacts = {
  totalMemory: '0 GB',
  freeStorage: '0 GB',
  totalROM: '',
  displaySize: { width: 0, height: 0, resolutionWidth: 0, resolutionHeight: 0, physicalSize: '' },
  deviceName: '',
  deviceModel: '',
  cpu: '',
};

/** Of a screen with a pixel ratio of 1. */
const DOTS_PER_INCH = 160;

const toGibibytes = (bytes: number) => `${Math.round(bytes / 2 ** 30)} GB`;

export function describePhone(
  phone: PhoneFacts,
  screen: { width: number; height: number; scale: number },
  pixelRatio: number,
): DeviceFacts {
  const resolutionWidth = Math.round(screen.width * screen.scale);
  const resolutionHeight = Math.round(screen.height * screen.scale);
  const diagonal = Math.hypot(resolutionWidth, resolutionHeight) / (DOTS_PER_INCH * pixelRatio);
  return {
    totalMemory: toGibibytes(phone.totalMemory),
    freeStorage: toGibibytes(phone.freeStorage),
    totalROM: toGibibytes(phone.totalStorage),
    displaySize: {
      width: Math.round(screen.width),
      height: Math.round(screen.height),
      resolutionWidth,
      resolutionHeight,
      physicalSize: `${Math.round(diagonal * 2) / 2} inch`,
    },
    deviceName: phone.deviceName,
    deviceModel: phone.model,
    cpu: phone.hardware,
  };
}
