/*
 * Lays out a heading, a header row and one row per fault, or a note when there are none. It draws
 * the codes it is given, in their order, and neither fetches nor filters them. The manufacturer is
 * looked up once here and handed to the rows, which need it to find their descriptions.
 */
import { StyleSheet, View } from 'react-native';
import { Title } from '@/ui/controls/Title';
import { Typography } from '@/ui/text/Typography';
import { useDiagnosticTraits } from '../hooks/useDiagnosticTraits';
import type { ListedFault } from '../types';
import { FaultCodeTableRow } from './FaultCodeTableRow';
import { useTableStyles } from './useTableStyles';

/**
 * Each name serves as React key, as the text to translate and as the key of a style in
 * `useTableStyles`, so a renamed column must be renamed there too. The flex values add up to 8: on
 * a screen 360 wide, 306 remain after padding and gaps, and 'issue' gets 306 × 3.7 / 8, about 142.
 */
const COLUMNS = ['status', 'code', 'issue', 'set on'] as const;

interface FaultCodesSectionProps {
  /** A translation key. */
  title?: string;
  /**
   * Serves to find the manufacturer; it doesn't select the codes.
   */
  vehicleId: string | undefined;
  /**
   * Left out, it counts as an empty list and the note is shown.
   */
  codes?: readonly ListedFault[];
}

/** A table of fault codes. */
export function FaultCodesSection({ title, vehicleId, codes = [] }: FaultCodesSectionProps) {
  const table = useTableStyles();
  // An empty manufacturer adds no suffix to the lookup key, so descriptions stored without a maker
  // are still found.
  const { manufacturer = '' } = useDiagnosticTraits(vehicleId);
  return (
    <View testID="fault-table">
      {title ? (
        <Title translate style={styles.title}>
          {title}
        </Title>
      ) : null}
      <View style={table.row}>
        {COLUMNS.map((column) => (
          <Typography
            key={column}
            translatable
            capitalize
            semiBold
            size={12}
            color="muted_text"
            style={table[column]}
          >
            {column}
          </Typography>
        ))}
      </View>
      {codes.map((code, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a code can stand in several rows, and rows hold no state
        <FaultCodeTableRow key={place} code={code} manufacturer={manufacturer} />
      ))}
      {codes.length === 0 && (
        <Typography translatable startCase color="muted_text" style={styles.nothing}>
          no logs found
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 10, marginBottom: 0, marginHorizontal: 15 },
  nothing: { marginVertical: 20, textAlign: 'center' },
});
