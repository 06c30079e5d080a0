/*
 * Turns a report's exception into the common alert body. describeException supplies the title and
 * facts from the record, the units and the vehicle's fuel; this component adds the vehicle's line,
 * translated labels, the time and the location.
 */
import { StyleSheet } from 'react-native';
import type { AlertLog } from '@/core/records/alert';
import { useOwnAccountValue } from '@/core/store/selectors';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { describeException, getExceptionType } from '@/features/monitoring/alerts/details/describeException';
import { useMakeAndModel } from '@/features/monitoring/alerts/hooks/useMakeAndModel';
import { useTranslation } from '@/i18n';
import { getStandardDateString, toDate } from '@/ui/dates/standardDates';
import { AlertIcon } from '@/ui/icons/AlertIcon';
import { LabeledInfo } from '@/ui/text/LabeledInfo';
import { startCase } from '@/ui/text/textCase';
import { AlertBody } from './AlertBody';
import { FactGrid } from './FactGrid';

/** The body of an exception that was opened from a report. */
export function ExceptionsInfo({ data }: { data: AlertLog }) {
  const { t, dateWords } = useTranslation();
  const { vehicleId, specId, plate, address } = data;
  const fuel = useVehicleFuel({ vehicleId, specId });
  // The energy is passed on as a flag of its own, beside the fuel it comes from.
  const { title, facts } = describeException(data, {
    formatters: useUnitsWithDecimals(),
    fuel,
    isElectric: fuel.energy === 'electricity',
    dateWords,
  });
  // Two hooks are called inside this literal. That works because it is reached on each render; an
  // early return above it would break their order.
  const vehicle = {
    accountName: useOwnAccountValue('display_name'),
    makeAndModel: useMakeAndModel({ vehicleId, specId }, true),
    plate,
    icon: <AlertIcon data={{ type: getExceptionType(data) }} style={styles.icon} />,
  };
  const time = toDate(data.timestamp);
  // Keys are lowered before translation, so "Location" is looked up as "location"; startCase then
  // sets the capitals of the translated words.
  const toLabel = (key: string) => startCase(t(key.toLowerCase()));
  // Each fact is copied with a new label, so what describeException returned stays unchanged. A
  // timestamp that toDate can't turn into a date leaves the time out.
  return (
    <AlertBody title={title} time={time && getStandardDateString(time)} vehicle={vehicle}>
      <FactGrid facts={facts.map((fact) => ({ ...fact, label: toLabel(fact.label) }))} />
      {address ? <LabeledInfo label={toLabel('Location')} value={address} /> : null}
    </AlertBody>
  );
}

const styles = StyleSheet.create({ icon: { width: 60, height: 60 } });
