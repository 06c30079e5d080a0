/*
 * Ranks vehicles by how well they use fuel or energy and draws the result as a table inside a
 * card. The listType picks the end of the ranking, and the account's measure decides whether a
 * high or a low figure counts as good. A choice in SpecFilter becomes local state and reaches the
 * widget as a filter, while the config brings the query, the ranking and MileageRow, which draws
 * one vehicle. If the specifications failed to load, a line with a retry takes the widget's place.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { useMeasure } from '@/features/customers/accountOverview/hooks/useMeasure';
import { useOverviewFilters } from '@/features/customers/accountOverview/hooks/useOverviewFilters';
import type { Period } from '@/features/customers/accountOverview/periods';
import {
  getMileageVehiclesConfig,
  type VehicleMileage,
} from '@/features/customers/accountOverview/queries/performance';
import { getSpecsList } from '@/features/data/specList/state/specList';
import { ConnectedPlate } from '@/features/data/vehicle/components/ConnectedPlate';
import { Widget } from '@/features/shared/widgets/components/Widget';
import { FailureLine } from '@/ui/emptyState/FailureLine';
import { ConfigText } from '@/ui/text/ConfigText';
import { Typography } from '@/ui/text/Typography';
import { FigurePlaceholder } from '../FigurePlaceholder';
import { OverviewCard } from '../OverviewCard';
import { MeanStats } from './MeanStats';
import { SpecFilter } from './SpecFilter';
import { TABLE_ROWS, TableHeader, TableRow } from './TableRow';

/**
 * Both values double as the card's testID.
 */
export const BEST_MILEAGE = 'best-mileage';
export const LEAST_MILEAGE = 'least-mileage';

/** They leave each heading room for its longest word, in all languages of the app. */
const WIDTHS = [1.1, 1, 1, 0.65];
const HEADINGS = ['Vehicle', 'Fuel Efficiency', 'Fuel Used', 'Distance'];

interface Props {
  time: Period;
  listType?: typeof BEST_MILEAGE | typeof LEAST_MILEAGE;
}

/** The five vehicles that make the most of their fuel, or the five that make the least. */
export function MileageVehicles({ time, listType = LEAST_MILEAGE }: Props) {
  const filters = useOverviewFilters(time);
  // Null means no narrowing, so the card starts with vehicles of any specification.
  const [specId, setSpecId] = useState<string | null>(null);
  const dispatch = useDispatch();
  const haveSpecsFailed = useStateAtPath('specs.hasListFailed');
  const bestMileage = listType === BEST_MILEAGE;
  // useMeasure is a hook called inside this literal, so the object has to be built unconditionally
  // on each render. What it returns goes into the config, where electric rows get their mileage
  // before they are ranked.
  const config = {
    ...getMileageVehiclesConfig(filters.currentAccountId, { bestMileage, ...useMeasure() }),
    RenderComponent: MileageRow,
    listProps: TABLE_ROWS,
  };
  return (
    <OverviewCard testID={listType} title={`vehicles with ${bestMileage ? 'best' : 'least'} fuel efficiency`}>
      <SpecFilter onChangeSpec={setSpecId} />
      <TableHeader widths={WIDTHS} headings={HEADINGS} />
      {/* Without their specifications, the kilograms of gas trucks would pass for litres. */}
      {haveSpecsFailed ? (
        <FailureLine onTryAgain={() => dispatch(getSpecsList({}))} />
      ) : (
        <Widget config={config} filters={{ ...filters, specId }} />
      )}
      {bestMileage && <MeanStats time={time} />}
    </OverviewCard>
  );
}

function MileageRow({ data }: { data: VehicleMileage }) {
  const { getMileage, getFuel } = useVehicleFuel({ vehicleId: data.vehicle_id, specId: data.spec_id });
  // A row waits only while the list is loading and its own specification isn't in the store yet;
  // once that is there, a reload doesn't hide its figures.
  const isSpecAwaited = useSelector(
    ({ specs }: AppState) => specs?.loading && !specs.hashedSpecs[data.spec_id ?? ''],
  );
  // Mileage and fuel wait together, since both are written by way of the specification; the
  // distance doesn't need it and shows at once.
  const writeFuel = (figure: string) =>
    isSpecAwaited ? (
      <FigurePlaceholder />
    ) : (
      <Typography size={13} style={styles.figure}>
        {figure}
      </Typography>
    );
  return (
    <TableRow widths={WIDTHS}>
      <ConnectedPlate plate={data.tag ?? undefined} styles={styles.plate} />
      {writeFuel(getMileage(data.mileage))}
      {writeFuel(getFuel(data.fuel_used))}
      <ConfigText.Distance size={13} style={styles.figure}>
        {data.distance}
      </ConfigText.Distance>
    </TableRow>
  );
}

const styles = StyleSheet.create({ plate: { fontSize: 13 }, figure: { textAlign: 'right' } });
