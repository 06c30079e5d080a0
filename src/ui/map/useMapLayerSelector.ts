import { useState } from 'react';

export type MapLayer = 'standard' | 'satellite';

/** A map's choice of layers, for as long as its screen lives; `MapLayerSelector` takes it as its properties. */
export function useMapLayerSelector() {
  const [mapType, selectMapType] = useState<MapLayer>('standard');
  const [trafficEnabled, setTrafficEnabled] = useState(false);
  return { mapType, selectMapType, trafficEnabled, enableTraffic: () => setTrafficEnabled((isOn) => !isOn) };
}

export type LayerChoice = ReturnType<typeof useMapLayerSelector>;
