import { type ComponentType, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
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

interface ScreenCode {
  /** Known once the screen has been opened. */
  Screen?: ComponentType;
  load: () => Promise<ComponentType>;
}

/**
 * React's own `lazy` would hold the screen back for 300 ms, even on a phone, where the code is there at once: so long
 * it keeps a fallback that it has shown.
 */
function LazyScreen({ code }: { code: ScreenCode }) {
  const [Screen, setScreen] = useState(() => code.Screen);
  const [failure, setFailure] = useState<{ error: unknown }>();

  useEffect(() => {
    if (Screen) return;
    code.load().then(
      (loaded) => setScreen(() => loaded),
      (error: unknown) => setFailure({ error }),
    );
  }, [code, Screen]);

  if (failure) throw failure.error;
  return Screen ? <Screen /> : <ActivityIndicator style={styles.waiting} />;
}

/** A screen whose code loads when it is first opened. */
export function lazyScreen<Name extends string>(
  name: Name,
  load: () => Promise<Record<Name, ComponentType>>,
): ComponentType {
  const code: ScreenCode = {
    async load() {
      code.Screen = (await loadOnceReachable(load))[name];
      return code.Screen;
    },
  };
  return () => <LazyScreen code={code} />;
}

const styles = StyleSheet.create({ waiting: { flex: 1 } });
