import { View } from 'react-native';
import { formatDuration } from '@/core/format/duration';
import type { HubStoppageRow } from '@/features/data/vehicle/types/reports';
import { MISSING } from '@/features/fleet/reports/totals';
import { useTranslation } from '@/i18n';
import { ConfigText } from '@/ui/text/ConfigText';
import { Typography } from '@/ui/text/Typography';
import { withOneCapital } from '@/ui/text/textCase';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { CardPlaceholder } from '../CardPlaceholder';
import { PlateOrDashes } from '../PlateOrDashes';
import { ReportCard } from '../ReportCard';

function CardHeader({ data }: { data: HubStoppageRow }) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <PlateOrDashes plate={data.vehicle_plate || data.vehicle_tag} />
      <Typography semiBold size={12} color="muted_text" style={styles.hub}>
        {`${withOneCapital(t('hub'))} - `}
        <Typography semiBold color="primary">
          {data.hub || MISSING}
        </Typography>
      </Typography>
    </View>
  );
}

function TimeLine({ label, time }: { label: string; time?: number }) {
  const { t } = useTranslation();
  return (
    <Typography size={13} color="muted_text">
      {`${t(label)}: `}
      {time ? <ConfigText.Date color="text">{time}</ConfigText.Date> : MISSING}
    </Typography>
  );
}

/** One stop of a vehicle at a hub. */
export function HubStoppageCard({ data }: { data: HubStoppageRow }) {
  const { dateWords: words } = useTranslation();
  const styles = useStyles();
  return (
    <ReportCard testID="hub-stoppage-card">
      <CardHeader data={data} />
      <View style={styles.row}>
        <View style={styles.times}>
          <TimeLine label="in time" time={data.start_time} />
          <TimeLine label="out time" time={data.end_time} />
        </View>
        <View style={styles.total}>
          <Typography translate size={11.5} color="muted_text">
            total stop time
          </Typography>
          <Typography semiBold size={13}>
            {data.total_time ? formatDuration(data.total_time, { words }) : MISSING}
          </Typography>
        </View>
      </View>
    </ReportCard>
  );
}

export const HubStoppageCardPlaceholder = () => (
  <CardPlaceholder
    outline={[
      [16, 30, 50],
      [48, 50, 40],
    ]}
  />
);

const useStyles = makeThemedStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  hub: { width: '50%', textAlign: 'right' },
  times: { flex: 1, gap: 4 },
  total: { width: '41%', gap: 2, padding: 8, borderRadius: 8, backgroundColor: colors.lavenderBlush },
}));
