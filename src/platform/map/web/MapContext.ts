import type { Map as LeafletMap } from 'leaflet';
import { createContext } from 'react';

/** The map that markers and shapes are drawn on. */
export const MapContext = createContext<LeafletMap | undefined>(undefined);
