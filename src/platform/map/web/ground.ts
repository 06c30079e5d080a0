import { type Map as LeafletMap, TileLayer } from 'leaflet';
import { useEffect } from 'react';
import { buildSettings } from '@/platform/buildSettings';

/** The sandbox draws the ground from its own world; there are no other tiles for the browser. */
const GROUND_URL = buildSettings.SANDBOX_GROUND_URL;
const TILE_SIZE = 512;
/** The nearest zoom of the maps; beyond its own nearest, a layer of tiles is empty. */
export const NEAREST_ZOOM = 19;
const TILES = {
  tileSize: TILE_SIZE,
  maxZoom: NEAREST_ZOOM,
  zoomOffset: -1,
  keepBuffer: 1,
  updateWhenZooming: false,
  crossOrigin: true,
};

/**
 * What the map needs of Leaflet's own style sheet, which the bundler can't take in whole: it names pictures.
 * The tiles bring a pixel more than their size, which hides the seams between them at zooms in between.
 */
export const STYLE_SHEET = `
.leaflet-container { overflow: hidden; outline: 0; touch-action: none; user-select: none; background: #efece5; cursor: grab; -webkit-tap-highlight-color: transparent }
.leaflet-pane, .leaflet-pane > canvas, .leaflet-layer, .leaflet-tile, .leaflet-tile-container { position: absolute; left: 0; top: 0 }
.leaflet-map-pane { z-index: 400 }
.leaflet-tile-pane { z-index: 200 }
.leaflet-overlay-pane { z-index: 400 }
.leaflet-marker-pane { z-index: 600 }
.leaflet-tile { width: ${TILE_SIZE + 1}px !important; height: ${TILE_SIZE + 1}px !important; visibility: hidden; user-select: none }
.leaflet-tile-loaded { visibility: inherit }
.leaflet-tile-container { will-change: transform; pointer-events: none }
.leaflet-zoom-animated { transform-origin: 0 0 }
.leaflet-interactive { cursor: pointer }`;

/** Lays tiles of one look on the map; a higher level covers a lower one. */
export function useTiles(map: LeafletMap | undefined, look: string | undefined, level: number): void {
  useEffect(() => {
    if (!map || !look) return;
    const layer = new TileLayer(`${GROUND_URL}${look}/{z}/{x}/{y}{r}.png`, { ...TILES, zIndex: level });
    layer.addTo(map);
    return () => void layer.remove();
  }, [map, look, level]);
}
