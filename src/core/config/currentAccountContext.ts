import { createContext, use } from 'react';

/** Lets a screen name another account than the chosen one for everything below it. So far none does. */
export const CurrentAccountContext = createContext<string | undefined>(undefined);

export const useCurrentAccountId = () => use(CurrentAccountContext);
