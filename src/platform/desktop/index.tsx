import type { Desktop } from './types';

export const adaptToMouse: Desktop['adaptToMouse'] = () => {};

export const onFocusBelowEdge: Desktop['onFocusBelowEdge'] = () => undefined;

export const Inert: Desktop['Inert'] = ({ children }) => children;
