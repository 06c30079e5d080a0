/*
 * Shows how many vehicles are selected and, below, a two-column grid with their cards followed by
 * free slots. The selection comes from the store, so the grid follows each change to it.
 */
import { StyleSheet, View } from 'react-native';
import { useSelectedVehicles } from '@/features/fleet/vehicleComparison/hooks/useSelectedVehiclesLength';
import { Typography } from '@/ui/text/Typography';
import { PlusComponent } from './PlusComponent';

/** By the number of chosen vehicles: the grid always shows whole rows. */
const FREE_SLOTS = [[0, 1], [0], [0, 1], [0]];

function PlusComponentGrid() {
  const vehicles = useSelectedVehicles();
  // One vehicle leaves one free slot beside it, and two leave a whole free row. With four there is
  // no entry in FREE_SLOTS, and no free slot is drawn.
  return (
    <>
      <Typography size={16}>
        {vehicles.length > 0 ? 'Selected Vehicles: ' : 'Select Vehicles'}
        {vehicles.length > 0 && <Typography bold>{vehicles.length}</Typography>}
      </Typography>
      <View style={styles.grid}>
        {vehicles.map((id, index) => (
          <PlusComponent key={id} item={id} index={index} />
        ))}
        {FREE_SLOTS[vehicles.length]?.map((place) => (
          <PlusComponent key={place} item="" index={place} />
        ))}
      </View>
    </>
  );
}

export function VehicleSelectView() {
  return (
    <View style={styles.view}>
      <PlusComponentGrid />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { gap: 10, marginTop: 10, paddingHorizontal: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 10 },
});
