import { createContext, type ReactNode, useContext, useState } from 'react';
import { createDeflectionHelper, type DeflectionHelper } from '../analysis/createDeflectionHelper';

const HelperContext = createContext<DeflectionHelper | undefined>(undefined);

/** The head's latest angles and the record of stored poses last as long as this is mounted. */
export function FaceDeflectionHelper({ children }: { children: ReactNode }) {
  const [helper] = useState(createDeflectionHelper);
  return <HelperContext value={helper}>{children}</HelperContext>;
}

export function useFaceDeflectionHelper(): DeflectionHelper {
  const helper = useContext(HelperContext);
  if (!helper) throw new Error('useFaceDeflectionHelper needs a FaceDeflectionHelper around it.');
  return helper;
}
