import { View } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { MISSING } from '../totals';

export type Stat = readonly [titleKey: string, content: string];

/** Characters that fit a third of a small phone at full size. What is still too long wraps: a unit is never cut. */
const LONG_FIGURE = 9;

/** A figure under its title. */
export function StatContextualInfo({
  title,
  content,
  isTinted,
}: {
  title: string;
  content: string;
  isTinted?: boolean;
}) {
  const styles = useStyles();
  return (
    <View style={[styles.stat, isTinted && styles.tinted]}>
      <Typography translatable startCase size={12} color="muted_text">
        {title}
      </Typography>
      <Typography semiBold size={content.length > LONG_FIGURE ? 14 : 16}>
        {content || MISSING}
      </Typography>
    </View>
  );
}

/** Figures side by side in equal columns, on tiles or plain. */
export function StatRow({ stats, isTinted }: { stats: readonly Stat[]; isTinted?: boolean }) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      {stats.map(([title, content]) => (
        <StatContextualInfo key={title} title={title} content={content} isTinted={isTinted} />
      ))}
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  row: { flexDirection: 'row', gap: 6 },
  stat: { flex: 1, justifyContent: 'space-between', gap: 2, paddingLeft: 8, paddingRight: 2 },
  tinted: { paddingVertical: 7, borderRadius: 8, backgroundColor: colors.lavenderBlush },
}));
