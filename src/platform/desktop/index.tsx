import type { Desktop } from './types';

export const adaptToMouse: Desktop['adaptToMouse'] = () => {};

export const Inert: Desktop['Inert'] = ({ children }) => children;
