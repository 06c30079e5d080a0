/*
 * Shows findings' texts under a translated heading, either as one paragraph or as bullets. The
 * type of the data decides: a string goes out untouched, while an array first loses its nulls and
 * then has each item put in sentence case. Both forms share the heading and the check for
 * emptiness.
 */
import { View } from 'react-native';
import { toSentenceCase } from '@/core/format/text';
import { dropNulls } from '@/core/http/dropNulls';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { Heading } from './Heading';

interface ListProps {
  /** A translation key. */
  heading: string;
  /** A single text is shown whole. */
  data?: string | readonly (string | null)[] | null;
}

/** Symptoms or causes; nothing when there are none. */
export function List({ heading, data }: ListProps) {
  // Called before the early return, because hooks must run in the same order on every render.
  const styles = useStyles();
  const content = typeof data === 'string' ? data : dropNulls(data);
  // An empty text, an empty array and missing data all end here, so no heading stands above
  // nothing.
  if (!content?.length) return null;
  return (
    <View style={styles.list}>
      <Heading title={heading} />
      {typeof content === 'string' ? (
        <Typography>{content}</Typography>
      ) : (
        content.map((item, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: items may repeat, and never move
          <View key={place} style={styles.item}>
            <View style={styles.bullet} />
            <Typography size={14} style={styles.text}>
              {toSentenceCase(item)}
            </Typography>
          </View>
        ))
      )}
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  list: { gap: 4, marginTop: 3 },
  item: { flexDirection: 'row', gap: 10 },
  bullet: { width: 4, height: 4, marginTop: 8, borderRadius: 2, backgroundColor: colors.colorBlack },
  text: { flex: 1, lineHeight: 20 },
}));
