import type { Desktop } from './types';

export const adaptToMouse: Desktop['adaptToMouse'] = () => {};

export const onFocusBelowEdge: Desktop['onFocusBelowEdge'] = () => undefined;

export const holdStill: Desktop['holdStill'] = () => {};

export const Inert: Desktop['Inert'] = ({ children }) => children;
