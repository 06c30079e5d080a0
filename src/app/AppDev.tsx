import { useEffect, useState } from 'react';
import { reportError } from '@/platform/crashReporting';
import { addDevMenuItem } from '@/platform/devMenu';
import { keyValueStore } from '@/platform/keyValueStore';
import { restartApp } from '@/platform/restart';
import { App } from './App';
import { LazyCatalogueRoot } from './catalogue/LazyCatalogueRoot';

const FLAG_KEY = 'showsCatalogue';

/** Registered in `index.ts` in place of `App`, it lets a phone's developer menu switch to the catalogue and back. */
export function AppDev() {
  const [showsCatalogue, setShowsCatalogue] = useState(false);

  useEffect(() => {
    keyValueStore.getItem(FLAG_KEY).then((flag) => {
      const isOn = flag === 'true';
      setShowsCatalogue(isOn);
      addDevMenuItem('Toggle catalogue', () => {
        keyValueStore.setItem(FLAG_KEY, String(!isOn)).then(() => restartApp(), reportError);
      });
    }, reportError);
  }, []);

  return showsCatalogue ? <LazyCatalogueRoot /> : <App />;
}
