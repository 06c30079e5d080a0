import { ScrollView } from 'react-native';
import { DateFilterBar } from '../components/DateFilterBar';
import { AddVehicleCompareButton } from '../components/selection/AddVehicleCompareButton';
import { VehicleSelectView } from '../components/selection/VehicleSelectView';

/** The choice of a period and of two to four vehicles. */
export function VehicleComparisionScreen() {
  return (
    <ScrollView>
      <DateFilterBar />
      <VehicleSelectView />
      <AddVehicleCompareButton />
    </ScrollView>
  );
}
