import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SyncButton } from '@/ui/controls/SyncButton';
import { getLastUpdated } from '@/ui/dates/timeAgo';
import { useNow } from '@/ui/dates/useNow';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

interface TankStatusProps {
  gauge: ReactNode;
  level: { label: string; text: string; color: string };
  capacity?: { label: string; text: string };
  /** Of the reading. */
  time: number | undefined;
  reloadData: () => void;
}

function Figure({ label, text, color }: { label: string; text: string; color?: string }) {
  return (
    <View>
      <Typography size={12} color="muted_text">
        {label}
      </Typography>
      <Typography bold size={18} style={color ? { color } : undefined}>
        {text}
      </Typography>
    </View>
  );
}

/** Heads a tank's tab with its latest reading, whatever period the tab shows. */
export function TankStatus({ gauge, level, capacity, time, reloadData }: TankStatusProps) {
  const styles = useStyles();
  const now = useNow();
  return (
    <View testID="tank-status" style={styles.card}>
      {gauge}
      <View style={styles.texts}>
        <View style={styles.figures}>
          <Figure {...level} />
          {capacity && <Figure {...capacity} />}
        </View>
        <Typography size={12} color="muted_text">
          <Typography translatable capitalize lowerBeforeTranslate>
            Last updated
          </Typography>{' '}
          <Typography bold>{getLastUpdated(time, now) || '--'}</Typography>
        </Typography>
      </View>
      <SyncButton onPress={reloadData} />
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    padding: 15,
    backgroundColor: colors.background,
  },
  texts: { flex: 1, gap: 4 },
  figures: { flexDirection: 'row', gap: 30 },
}));
