import { View } from 'react-native';
import { useImperialUnits } from '@/core/units/accountUnits';
import { useUnits } from '@/core/units/UnitsProvider';
import { roundValue, volumeOf } from '@/features/fleet/reports/modeFigures';
import { BACKHOE_MODES } from '@/features/fleet/reports/queries/performance';
import type { QueryRow } from '@/features/services/dashboardQuery/types';
import { useTranslation } from '@/i18n';
import { toLowerCase } from '@/i18n/letterCase';
import { Title } from '@/ui/controls/Title';
import { WidgetContainer } from '@/ui/controls/WidgetContainer';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { NoModeData } from './NoModeData';

interface RowProps {
  title: string;
  cellOf: (mode: (typeof BACKHOE_MODES)[number]) => string | number;
  isHeader?: boolean;
}

function Row({ title, cellOf, isHeader }: RowProps) {
  const styles = useStyles();
  return (
    <View role="row" style={[styles.row, isHeader && styles.header]}>
      <Typography size={12} color="muted_text" style={styles.title}>
        {title}
      </Typography>
      {BACKHOE_MODES.map((mode) => (
        <Typography
          key={mode.name}
          size={isHeader ? 11 : 14}
          color={isHeader ? 'muted_text' : 'text'}
          style={styles.cell}
        >
          {cellOf(mode)}
        </Typography>
      ))}
    </View>
  );
}

export function ModewiseDataTable({ data, showEmptyText }: { data: QueryRow; showEmptyText: boolean }) {
  const { t } = useTranslation();
  const { Fuel } = useUnits();
  const showVolume = (litres: unknown) => roundValue(volumeOf(litres, Fuel));
  const [volume, rate] = useImperialUnits() ? ['Gal', 'gph'] : ['L', 'lph'];
  return (
    <WidgetContainer>
      <Title>Mode Wise Data</Title>
      {showEmptyText ? (
        <NoModeData />
      ) : (
        <View role="table">
          <Row isHeader title={toLowerCase(t('Feature'))} cellOf={({ label }) => label} />
          <Row title={'Engine\nHours (hr)'} cellOf={({ name }) => roundValue(data[`mode_${name}_dur`])} />
          <Row
            title={`${t('fuel consumed')}(${volume})`}
            cellOf={({ name }) => showVolume(data[`mode_${name}_fc`])}
          />
          <Row title={`Fuel Effeciency (${rate})`} cellOf={({ name }) => showVolume(data[`${name}_lph`])} />
        </View>
      )}
    </WidgetContainer>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 6 },
  header: { borderBottomWidth: 1, borderBottomColor: colors.border },
  title: { flex: 1.7 },
  cell: { flex: 1, marginLeft: 3, textAlign: 'right' },
}));
