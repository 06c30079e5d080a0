import { createContext, use, useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createHandle } from './createHandle';
import type { MapFacility } from './types';
import type { drawing } from './web/drawing';

type Drawing = typeof drawing;

// What several screens import, the bundler sends along with the first page; the library waits for the first map.
const loadDrawing = async () => (await import('./web/drawing')).drawing;

const DrawingContext = createContext<Drawing | undefined>(undefined);

export const MapView: MapFacility['MapView'] = ({ ref, style, testID, ...props }) => {
  const [{ handle, attach }] = useState(createHandle);
  const [{ parts, failure }, setLoaded] = useState<{ parts?: Drawing; failure?: unknown }>({});
  useImperativeHandle(ref, () => handle, [handle]);
  useEffect(() => {
    loadDrawing().then(
      (loaded) => setLoaded({ parts: loaded }),
      (error: unknown) => setLoaded({ failure: error }),
    );
  }, []);
  if (failure) throw failure;

  return (
    <View style={[styles.frame, style]} testID={testID}>
      <DrawingContext value={parts}>{parts && <parts.Map {...props} attach={attach} />}</DrawingContext>
    </View>
  );
};

export const Marker: MapFacility['Marker'] = (props) => {
  const parts = use(DrawingContext);
  return parts && <parts.Marker {...props} />;
};

export const Polyline: MapFacility['Polyline'] = (props) => {
  const parts = use(DrawingContext);
  return parts && <parts.Polyline {...props} />;
};

export const Polygon: MapFacility['Polygon'] = (props) => {
  const parts = use(DrawingContext);
  return parts && <parts.Polygon {...props} />;
};

export const Circle: MapFacility['Circle'] = (props) => {
  const parts = use(DrawingContext);
  return parts && <parts.Circle {...props} />;
};

const styles = StyleSheet.create({ frame: { overflow: 'hidden', zIndex: 0 } });
