import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type ComponentType, memo } from 'react';
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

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

/** The same picture as a card of the app, from plain views and texts. */
const BareCard = memo(function BareCard({ vehicle, Live }: { vehicle: BareVehicle; Live?: LiveText }) {
  return (
    <View testID="vehicle-card" style={styles.wrap}>
      <View style={styles.card}>
        <View style={styles.strip}>
          <Text style={styles.stripText}>CRITICAL</Text>
        </View>
        <View style={styles.body}>
          <View style={styles.columns}>
            <View style={styles.identity}>
              <Text numberOfLines={1} style={styles.small}>
                {vehicle.account_name}
              </Text>
              <View style={styles.line}>
                <Text style={styles.plate}>
                  {vehicle.tag}
                  <Text style={styles.bold}> 3832</Text>
                </Text>
                <Pressable>
                  <Svg width={18} height={18} viewBox="0 0 24 24">
                    <Path
                      d="M7 10.5h4a2.6 2.6 0 0 1 0 5.2H6.5a3.2 3.2 0 0 0 0 6.4H15"
                      fill="none"
                      stroke="#9e9e9e"
                      strokeWidth={1.5}
                      strokeDasharray="2.5 1.5"
                    />
                    <Path
                      d="M4.5 10C2.5 7.6 1 6 1 4a3.5 3.5 0 0 1 7 0c0 2-1.5 3.6-3.5 6ZM3.2 4a1.3 1.3 0 1 0 2.6 0a1.3 1.3 0 1 0-2.6 0Z"
                      fill="#9e9e9e"
                      fillRule="evenodd"
                    />
                    <Path
                      d="M19 23.5c-2.8-3.4-5-5.8-5-8.5a5 5 0 0 1 10 0c0 2.7-2.2 5.1-5 8.5ZM17 15a2 2 0 1 0 4 0a2 2 0 1 0-4 0Z"
                      fill="#9e9e9e"
                      fillRule="evenodd"
                    />
                  </Svg>
                </Pressable>
              </View>
              <View style={styles.line}>
                <Text>{vehicle.odom?.vehicle_odo_km} km</Text>
                <Text>•</Text>
                <Text>
                  <MaterialCommunityIcons name="gas-station" size={14} /> 186 L
                </Text>
              </View>
            </View>
            <View style={styles.state}>
              <View style={styles.pill}>
                <Text style={styles.pillText}>{vehicle.status}</Text>
              </View>
              {Live ? (
                <Live vehicle={vehicle} shows="speed" />
              ) : (
                <Text>
                  <Text style={styles.bold}>{vehicle.last_state?.sp}</Text> km/h
                </Text>
              )}
            </View>
          </View>
          <Text numberOfLines={1}>
            <MaterialCommunityIcons name="map-marker-outline" size={15} /> {vehicle.id}
          </Text>
          <View style={styles.foot}>
            {Live ? (
              <Live vehicle={vehicle} shows="time" />
            ) : (
              <Text>{new Date(vehicle.last_state?.timestamp ?? 0).toISOString().slice(0, 16)}</Text>
            )}
            <View style={styles.badges}>
              <Pressable style={styles.badge}>
                <Text style={styles.small}>FAULTS</Text>
                <View style={styles.count}>
                  <Text style={styles.countText}>01</Text>
                </View>
              </Pressable>
              <Pressable style={styles.badge}>
                <Text style={styles.small}>ISSUES</Text>
                <View style={styles.count}>
                  <Text style={styles.countText}>03</Text>
                </View>
              </Pressable>
            </View>
          </View>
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
  wrap: { paddingTop: 12, paddingHorizontal: 12 },
  card: { flexDirection: 'row', height: 140, borderRadius: 12, overflow: 'hidden', backgroundColor: 'white' },
  strip: { width: 20, alignItems: 'center', justifyContent: 'center', backgroundColor: 'tomato' },
  stripText: {
    fontSize: 11,
    color: 'white',
    letterSpacing: 3,
    writingDirection: 'ltr',
    transform: 'rotate(-90deg)',
    width: 120,
    textAlign: 'center',
  },
  body: { flex: 1, gap: 6, paddingTop: 12, paddingBottom: 10, paddingHorizontal: 12 },
  columns: { flexDirection: 'row', alignItems: 'flex-start', gap: 6 },
  identity: { flex: 58, gap: 2 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  small: { fontSize: 12, color: 'gray' },
  plate: { fontSize: 18 },
  bold: { fontWeight: '700' },
  state: {
    flex: 42,
    minHeight: 64,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    borderRadius: 10,
    backgroundColor: 'whitesmoke',
  },
  pill: {
    width: 100,
    alignItems: 'center',
    borderWidth: 1,
    borderColor: 'teal',
    borderRadius: 12,
    paddingVertical: 3,
  },
  pillText: { color: 'teal', fontWeight: '700' },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 23,
  },
  badges: { flexDirection: 'row', gap: 10 },
  badge: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  count: {
    width: 23,
    height: 23,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'tomato',
  },
  countText: { fontSize: 12, fontWeight: '700', color: 'white' },
});
