/*
 * Shows the logged amount of a filling, which useFillingValue finds by entity and source, written
 * in the unit of the given fuel.
 */
import { StyleSheet } from 'react-native';
import type { VehicleFuel } from '@/core/units/vehicleFuel';
import { LabeledInfo } from '@/ui/text/LabeledInfo';
import { type FillingSource, useFillingValue } from '../hooks/useFillingValue';

interface ActualFillingProps {
  currentEntityId: string | undefined;
  comingFrom: FillingSource;
  fuel: VehicleFuel;
}

/** What somebody logged as really filled in at an alert, if anybody did. */
export function ActualFilling({ currentEntityId, comingFrom, fuel }: ActualFillingProps) {
  const value = useFillingValue(currentEntityId, comingFrom);
  // A value of 0 draws nothing, just like null or undefined, so a deleted log, which is stored as
  // null, leaves no empty label behind.
  return value ? (
    <LabeledInfo label="Filling Log" value={fuel.getFuel(value)} containerStyle={styles.fact} />
  ) : null;
}

const styles = StyleSheet.create({ fact: { minWidth: '33.3%', marginRight: 0, paddingRight: 20 } });
