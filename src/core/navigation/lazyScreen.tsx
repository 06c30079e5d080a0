import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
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

interface ScreenCode<Props> {
  /** Known once the screen has been opened. */
  Screen?: ComponentType<Props>;
  load: () => Promise<ComponentType<Props>>;
  /** Shown until then. */
  fallback: ReactNode;
}

/**
 * React's own `lazy` would hold the screen back for 300 ms, even on a phone, where the code is there at once: so long
 * it keeps a fallback that it has shown.
 */
function LazyScreen<Props extends object>({ code, props }: { code: ScreenCode<Props>; props: Props }) {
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
  return Screen ? <Screen {...props} /> : code.fallback;
}

/** A part of a screen, such as a dialog, whose code loads when it is first rendered. */
export function lazyPart<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  fallback: ReactNode = null,
): ComponentType<Props> {
  const code: ScreenCode<Props> = {
    fallback,
    async load() {
      code.Screen = await loadOnceReachable(load);
      return code.Screen;
    },
  };
  return (props) => <LazyScreen code={code} props={props} />;
}

/** A screen whose code loads when it is first opened. */
export const lazyScreen = <Name extends string>(
  name: Name,
  load: () => Promise<Record<Name, ComponentType>>,
): ComponentType => lazyPart(async () => (await load())[name], <ActivityIndicator style={styles.waiting} />);

const styles = StyleSheet.create({ waiting: { flex: 1 } });
