/*
 * Shows one place on a map above a grid of facts handed over as route parameters. `useLocAddress`
 * looks up the address; once it arrives, it fills the marker's callout and becomes the last row of
 * the grid. The hook also opens that callout through `markerRef`, which is why the ref must sit on
 * this marker.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';
import { defaultRegionIndia } from '@/core/geo/regions';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { MapView, Marker } from '@/platform/map';
import { Title } from '@/ui/controls/Title';
import { LabeledInfo } from '@/ui/text/LabeledInfo';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useLocAddress } from '../hooks/useLocAddress';
import type { MapInfoRow } from '../types';

/**
 * The stretch of map shown around the place, in degrees; without a place the default region of
 * India is used.
 */
const SPANS = { latitudeDelta: 0.0922, longitudeDelta: 0.0421 };

/** One place on a map, with a few facts under it and its address once that is known. */
export function MapInfoScreen() {
  const styles = useStyles();
  const { params } = useRoute<RouteProp<RouteParamList, 'MapInfoScreen'>>();
  // The route may be opened without parameters, which gives an empty list and a map without a
  // marker.
  const { title, data = [], markerCoordinates: place } = params ?? {};
  const { address, markerRef } = useLocAddress(place);
  // The address goes into a new array, as the caller's data is read-only. Labels serve as React
  // keys below, so they must be unique, and the data should not bring its own "address" row.
  const rows: readonly MapInfoRow[] = address ? [...data, { label: 'address', value: address }] : data;

  return (
    <View style={styles.screen}>
      <MapView style={styles.half} initialRegion={place ? { ...place, ...SPANS } : defaultRegionIndia}>
        {place && (
          <Marker
            ref={markerRef}
            coordinate={place}
            title={address}
            callout={
              address ? (
                <Typography size={16} style={styles.callout}>
                  {address}
                </Typography>
              ) : undefined
            }
          />
        )}
      </MapView>
      <View style={[styles.half, styles.facts]}>
        <Title>{title}</Title>
        <ScrollView contentContainerStyle={styles.grid}>
          {rows.map(({ label, value, style }) => (
            <LabeledInfo key={label} label={label} value={value} containerStyle={[styles.fact, style]} />
          ))}
        </ScrollView>
      </View>
    </View>
  );
}

/**
 * Both parts take `flex: 1`, so the map and the facts share the height evenly, apart from the
 * margin around the facts.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.background },
  half: { flex: 1 },
  facts: { margin: 15 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  fact: { flexShrink: 1, marginBottom: 10 },
  callout: {
    maxWidth: 300,
    padding: 8,
    textAlign: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderColor,
    backgroundColor: colors.background,
  },
}));
