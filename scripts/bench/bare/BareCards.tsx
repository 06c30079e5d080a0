import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type ComponentType, memo } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';

export interface BareVehicle {
  id: string;
  tag?: string;
  status?: string;
  account_name?: string;
  odom?: { vehicle_odo_km?: number };
  last_state?: { sp?: number; timestamp?: number };
}

/** A text that follows the vehicle's live positions. */
type LiveText = ComponentType<{ vehicle: BareVehicle; shows: 'speed' | 'time' }>;

/** About what a card of the app shows, from plain views and texts. */
const BareCard = memo(function BareCard({ vehicle, Live }: { vehicle: BareVehicle; Live?: LiveText }) {
  return (
    <View testID="vehicle-card" style={styles.card}>
      <View style={styles.strip} />
      <View style={styles.body}>
        <View style={styles.row}>
          <View>
            <Text>{vehicle.account_name}</Text>
            <Text style={styles.plate}>{vehicle.tag}</Text>
            <Text>{vehicle.odom?.vehicle_odo_km} km</Text>
          </View>
          <View style={styles.state}>
            <Text>{vehicle.status}</Text>
            {Live ? <Live vehicle={vehicle} shows="speed" /> : <Text>{vehicle.last_state?.sp} km/h</Text>}
          </View>
        </View>
        <Text>
          <MaterialCommunityIcons name="map-marker-outline" /> {vehicle.id}
        </Text>
        <View style={styles.row}>
          {Live ? (
            <Live vehicle={vehicle} shows="time" />
          ) : (
            <Text>{new Date(vehicle.last_state?.timestamp ?? 0).toISOString()}</Text>
          )}
          <Text>FAULTS 00</Text>
          <Text>ISSUES 00</Text>
        </View>
      </View>
    </View>
  );
});

interface BareCardsProps {
  vehicles: readonly BareVehicle[];
  Live?: LiveText;
  windowSize?: number;
}

export const BareCards = ({ vehicles, Live, windowSize = 7 }: BareCardsProps) => (
  <FlatList
    testID="vehicle-list"
    data={vehicles}
    initialNumToRender={5}
    windowSize={windowSize}
    renderItem={({ item }) => <BareCard vehicle={item} Live={Live} />}
  />
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', height: 140, marginTop: 12, borderRadius: 12, overflow: 'hidden' },
  strip: { width: 20, backgroundColor: 'green' },
  body: { flex: 1, justifyContent: 'space-between', padding: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  plate: { fontSize: 18 },
  state: { padding: 12, borderRadius: 10, backgroundColor: 'whitesmoke' },
});
