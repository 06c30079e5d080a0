import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { AppStore } from './createAppStore';
import type { FeatureModule } from './featureModule';

interface Props {
  /** Read once, when the loader mounts; a function is called then. */
  modules: readonly FeatureModule[] | (() => readonly FeatureModule[]);
  children: ReactNode;
}

/** Keeps feature modules in the store while it is mounted; the children find them there when they first render. */
export function ModuleLoader({ modules, children }: Props) {
  const store = useStore() as unknown as AppStore;
  const [declared] = useState(modules);
  const isDeclared = useRef(false);
  const [isLoaded, setLoaded] = useState(false);

  useLayoutEffect(() => {
    if (isDeclared.current) return;
    isDeclared.current = true;
    store.addModules(declared);
    setLoaded(true);
  }, [store, declared]);

  // Layout effects also end while the content is hidden for a lazy part of it, which must not cost it its state.
  useEffect(
    () => () => {
      isDeclared.current = false;
      store.removeModules(declared);
    },
    [store, declared],
  );

  return isLoaded ? children : null;
}
