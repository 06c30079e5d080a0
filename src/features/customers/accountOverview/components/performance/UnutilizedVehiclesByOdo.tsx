/*
 * Lists vehicles that were hardly used, compared either by distance or by time stood. The value of
 * compareBy picks the texts, the query and the testID, and the rows that come back carry one
 * figure under a key that VehicleRow recognises. A choice in SpecFilter is held as state and joins
 * the widget's filters. Order and length of the list come from the query, as nothing here sorts.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { formatDuration } from '@/core/format/duration';
import { useOverviewFilters } from '@/features/customers/accountOverview/hooks/useOverviewFilters';
import type { Period } from '@/features/customers/accountOverview/periods';
import {
  type CompareBy,
  getLeastUtilizedVehiclesConfig,
  type VehicleUse,
} from '@/features/customers/accountOverview/queries/performance';
import { ConnectedPlate } from '@/features/data/vehicle/components/ConnectedPlate';
import { Widget } from '@/features/shared/widgets/components/Widget';
import { useTranslation } from '@/i18n';
import { ConfigText } from '@/ui/text/ConfigText';
import { Typography } from '@/ui/text/Typography';
import { OverviewCard } from '../OverviewCard';
import { SpecFilter } from './SpecFilter';
import { TABLE_ROWS, TableHeader, TableRow } from './TableRow';

const WIDTHS = [1, 1];

/**
 * The keys are the values of CompareBy, and each headings list has as many entries as WIDTHS.
 */
const TEXTS = {
  odo: { subtitle: 'Odometer reading wise', headings: ['Vehicle', 'Odometer'] },
  stoppage: { subtitle: 'Unauthorized Stoppage Wise', headings: ['Vehicle', 'Stoppage Duration'] },
};

/** The five vehicles that were driven least, or stood longest where they shouldn't. */
export function UnutilizedVehiclesByOdo({ compareBy, time }: { compareBy: CompareBy; time: Period }) {
  const filters = useOverviewFilters(time);
  const [specId, setSpecId] = useState<string | null>(null);
  const config = {
    ...getLeastUtilizedVehiclesConfig({ compareBy, accountId: filters.currentAccountId }),
    RenderComponent: VehicleRow,
    listProps: TABLE_ROWS,
  };
  const { subtitle, headings } = TEXTS[compareBy];
  return (
    <OverviewCard testID={`unutilized-${compareBy}`} title="Unutilized Vehicles">
      <Typography size={13} color="muted_text">
        {subtitle}
      </Typography>
      <SpecFilter onChangeSpec={setSpecId} />
      <TableHeader widths={WIDTHS} headings={headings} />
      <Widget config={config} filters={{ ...filters, specId }} />
    </OverviewCard>
  );
}

function VehicleRow({ data }: { data: VehicleUse }) {
  const { dateWords: words } = useTranslation();
  // The presence of the key decides, not its value, so a null distance still takes the first
  // branch. A duration may come as text: '90000' becomes 90000 milliseconds, and null or an
  // unreadable text becomes 0.
  return (
    <TableRow widths={WIDTHS}>
      <ConnectedPlate plate={data.tag ?? undefined} styles={styles.plate} />
      {'distance' in data ? (
        <ConfigText.Distance size={13}>{data.distance}</ConfigText.Distance>
      ) : (
        <Typography size={13} style={styles.duration}>
          {'stoppage_duration' in data ? formatDuration(Number(data.stoppage_duration) || 0, { words }) : ''}
        </Typography>
      )}
    </TableRow>
  );
}

const styles = StyleSheet.create({ plate: { fontSize: 13 }, duration: { textAlign: 'right' } });
