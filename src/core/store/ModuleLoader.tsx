import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { AppStore } from './createAppStore';
import type { FeatureModule } from './featureModule';

interface Props {
  /** Read once, when the loader mounts. */
  modules: readonly FeatureModule[];
  children: ReactNode;
}

/** Keeps feature modules in the store while it is mounted; the children find them there when they first render. */
export function ModuleLoader({ modules, children }: Props) {
  const store = useStore() as unknown as AppStore;
  const declared = useRef(modules);
  const [isLoaded, setLoaded] = useState(false);

  useLayoutEffect(() => {
    const own = declared.current;
    store.addModules(own);
    setLoaded(true);
    return () => store.removeModules(own);
  }, [store]);

  return isLoaded ? children : null;
}
