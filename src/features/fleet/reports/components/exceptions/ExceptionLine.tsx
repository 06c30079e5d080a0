import { StyleSheet, View } from 'react-native';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { withKnownType } from '@/features/fleet/reports/exceptionRows';
import { getExceptionSummary } from '@/features/fleet/reports/exceptionSummary';
import type { ExceptionRow, ReportVehicle } from '@/features/fleet/reports/types';
import { useTranslation } from '@/i18n';
import { AlertIcon } from '@/ui/icons/AlertIcon';
import { getIconColor } from '@/ui/icons/alertIconRules';
import { ConfigText } from '@/ui/text/ConfigText';
import { Typography } from '@/ui/text/Typography';
import { UnitsText } from '@/ui/text/UnitsText';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export interface ExceptionProps extends ReportVehicle {
  data: ExceptionRow;
}

/** What both lists of exceptions show of one. */
export function ExceptionLine({ data, vehicleId, specId }: ExceptionProps) {
  const { t } = useTranslation();
  const theme = useAppTheme();
  const quantities = { ...useUnitsWithDecimals(), ...useVehicleFuel({ vehicleId, specId }) };
  const row = withKnownType(data);
  const { title, description } = getExceptionSummary(row, quantities, t);
  const alert = { alert_type: row.type };

  return (
    <View style={styles.line}>
      <AlertIcon data={alert} size="small" />
      <View style={styles.texts}>
        <View style={styles.heading}>
          <Typography translatable lowerBeforeTranslate toUpper semiBold size={14} color="error">
            {title}
          </Typography>
          <ConfigText.Date showSeconds size={12} color="lightBlack">
            {row.timestamp}
          </ConfigText.Date>
        </View>
        <UnitsText text={description} color={getIconColor(alert, theme)} />
        {row.address ? (
          <Typography size={12} color="backdrop" numberOfLines={2}>
            {row.address}
          </Typography>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 10 },
  texts: { flex: 1, gap: 3 },
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 6,
  },
});
