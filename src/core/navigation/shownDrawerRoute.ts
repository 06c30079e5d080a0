import { createContext, use } from 'react';

export const ShownDrawerRoute = createContext<string | undefined>(undefined);

/** Name of the route that the drawer shows. A modal above the drawer doesn't change it, unlike the focus. */
export const useShownDrawerRoute = () => use(ShownDrawerRoute);
