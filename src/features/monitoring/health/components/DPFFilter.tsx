/*
 * Reads one vehicle's soot record from the store and draws it as a card: the rounded load, the age
 * of the reading, a bar and the regeneration threshold. The record's own scale marks are merged
 * with defaults before they go to DPFProgressBar, so the bar and the legend below it name the same
 * threshold. The clock from useNow feeds the age text.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useCurrentVehicleId, useVehicleValue } from '@/core/store/selectors';
import { useTranslation } from '@/i18n';
import { useNow } from '@/ui/dates/useNow';
import { Typography } from '@/ui/text/Typography';
import { capitalizeWords } from '@/ui/text/textCase';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { formatTimeAgo } from '../formatTimeAgo';
import { DPFProgressBar } from './DPFProgressBar';

const DEFAULT_SCALE = { active_regen_start: 100, max: 250, min: 0 };

interface DPFFilterProps {
  /** The vehicle in focus unless given. */
  vehicleIdFromProps?: string | null;
  customStyle?: StyleProp<ViewStyle>;
}

/** How full a vehicle's particulate filter is; nothing for a vehicle that doesn't tell. */
export function DPFFilter({ vehicleIdFromProps, customStyle }: DPFFilterProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const currentVehicleId = useCurrentVehicleId();
  // The || lets an empty id, as well as null or undefined, fall back to the vehicle in focus.
  const soot = useVehicleValue('state_params.dpf_soot_loading', vehicleIdFromProps || currentVehicleId);
  const now = useNow();
  if (!soot) return null;

  // A record without a value still draws the card, at 0 %.
  const value = soot.value ?? 0;
  const marks = soot.slider_config;
  // Each mark falls back by itself: a config holding just max 200 gives 100, 200 and 0. The ??
  // keeps a configured 0, which || would replace.
  const scale = {
    active_regen_start: marks?.active_regen_start ?? DEFAULT_SCALE.active_regen_start,
    max: marks?.max ?? DEFAULT_SCALE.max,
    min: marks?.min ?? DEFAULT_SCALE.min,
  };
  const label = (key: string) => `${capitalizeWords(t(key))}:`;
  return (
    <View testID="dpf-card" style={[styles.card, customStyle]}>
      <Typography size={16} color="lightBlack">
        {label('current soot load')} <Typography bold>{`${Math.round(value)} %`}</Typography>
      </Typography>
      <Typography size={14} color="lightBlack">
        {`${label('BCT.last_updated')} ${formatTimeAgo(soot.timestamp, now)}`}
      </Typography>
      <View style={styles.line} />
      <DPFProgressBar status={soot.status ?? 0} value={value} sliderData={scale} />
      <View style={styles.legend}>
        <Typography size={16} color="lightBlack">
          {label('dpf regeneration threshold')}
        </Typography>
        <View style={styles.dot} />
        <Typography bold size={16} color="lightBlack">{`${scale.active_regen_start} %`}</Typography>
      </View>
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  card: { margin: 10, marginBottom: 0, padding: 15, borderRadius: 10, backgroundColor: colors.background },
  line: { height: 1, marginTop: 12, marginBottom: 8, backgroundColor: colors.border },
  legend: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.inkBlue },
}));
