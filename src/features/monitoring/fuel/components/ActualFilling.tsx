import { StyleSheet } from 'react-native';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { LabeledInfo } from '@/ui/text/LabeledInfo';
import { type FillingSource, useFillingValue } from '../hooks/useFillingValue';

interface ActualFillingProps {
  currentEntityId: string | undefined;
  comingFrom: FillingSource;
  isInKgs?: boolean;
}

/** What somebody logged as really filled in at an alert, if anybody did. */
export function ActualFilling({ currentEntityId, comingFrom, isInKgs }: ActualFillingProps) {
  const { getFuel } = useUnitsWithDecimals();
  const value = useFillingValue(currentEntityId, comingFrom);
  return value ? (
    <LabeledInfo label="Filling Log" value={getFuel(value, false, isInKgs)} containerStyle={styles.fact} />
  ) : null;
}

const styles = StyleSheet.create({ fact: { minWidth: '33.3%', marginRight: 0, paddingRight: 20 } });
