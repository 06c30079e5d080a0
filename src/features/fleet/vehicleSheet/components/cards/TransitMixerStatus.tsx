import { formatDistance } from 'date-fns';
import { StyleSheet, View } from 'react-native';
import { useCurrentVehicleField } from '@/features/data/vehicle/hooks/useCurrentVehicleField';
import { SheetCard } from '@/features/shared/bottomSheet/components/SheetCard';
import { useNow } from '@/ui/dates/useNow';
import { Typography } from '@/ui/text/Typography';
import type { ColorRole } from '@/ui/theme/appTheme';
import { Pill } from './Pill';

const LOOKS: Partial<Record<string, { text: string; color: ColorRole }>> = {
  'RMC-ON': { text: 'ON', color: 'good' },
  'RMC-OFF': { text: 'OFF', color: 'critical' },
};

function Since({ time }: { time: number | undefined }) {
  const now = useNow();
  return <Typography color="muted_text">{`Since ${time ? formatDistance(time, now) : ''}`}</Typography>;
}

/** Whether a transit mixer's drum turns. */
export function TransitMixerStatus() {
  const drum = useCurrentVehicleField('state_params.rmc_status');
  if (!drum) return null;
  return (
    <SheetCard title="Transit Mixer">
      <View style={styles.row}>
        <Pill {...(LOOKS[drum.value ?? ''] ?? { text: '', color: 'primary' })} />
        <Since time={drum.timestamp} />
      </View>
    </SheetCard>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 10 } });
