import { type ComponentType, lazy } from 'react';
import { getReachability, onReachabilityChange } from '@/platform/network';

const untilReachable = () =>
  new Promise<void>((resolve) => {
    const stop = onReachabilityChange((isReachable) => {
      if (!isReachable) return;
      stop();
      resolve();
    });
  });

/** A browser fetches code over the network; without one the screen waits for it. */
async function loadOnceReachable<Code>(load: () => Promise<Code>): Promise<Code> {
  try {
    return await load();
  } catch (error) {
    if ((await getReachability()) !== false) throw error;
    await untilReachable();
    return loadOnceReachable(load);
  }
}

/** A screen whose code loads when it is first opened; its navigator lays it out with `ScreenLayout`. */
export const lazyScreen = <Name extends string>(
  name: Name,
  load: () => Promise<Record<Name, ComponentType>>,
): ComponentType => lazy(async () => ({ default: (await loadOnceReachable(load))[name] as ComponentType }));
