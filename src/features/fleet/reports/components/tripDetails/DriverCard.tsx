import { View } from 'react-native';
import { dropNulls } from '@/core/http/dropNulls';
import { shuffleArrayToPosition } from '@/core/shared/shuffleArrayToPosition';
import { DriverButton } from '@/features/data/drivers/components/DriverButton';
import type { HubReportRow } from '@/features/data/vehicle/types/reports';
import { Title } from '@/ui/controls/Title';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { ReportCard } from '../ReportCard';

/** A trip's drivers, the one who drove first; nothing when it names none. */
export function DriverCard({ data: { drivers, active_driver_info: active } }: { data: HubReportRow }) {
  const styles = useStyles();
  const people = dropNulls(drivers?.[0]);
  if (!people?.length) return null;

  return (
    <ReportCard testID="trip-drivers">
      <Title translate style={styles.title}>
        drivers
      </Title>
      {shuffleArrayToPosition(people, active, '_id', 0).map(({ _id, name, phone }) => (
        <View key={_id} style={styles.driver}>
          <View style={styles.line}>
            <Typography size={16}>{name}</Typography>
            {active && _id === active._id && (
              <Typography translatable toUpper semiBold size={11} color="white" style={styles.pill}>
                active
              </Typography>
            )}
          </View>
          <View style={styles.line}>
            {[...new Set(phone)].map((number) => (
              <DriverButton key={number} phone={number} />
            ))}
          </View>
        </View>
      ))}
    </ReportCard>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  title: { marginBottom: 0 },
  driver: { gap: 6, paddingBottom: 10, borderBottomWidth: 1, borderBottomColor: colors.border_color },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  pill: {
    paddingHorizontal: 9,
    paddingVertical: 2,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: colors.good,
  },
}));
