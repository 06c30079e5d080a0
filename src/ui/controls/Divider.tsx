import { type StyleProp, View, type ViewStyle } from 'react-native';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { Title } from './Title';

interface DividerProps {
  /** A translation key; stands in the middle of the line. */
  title?: string;
  /** Only the title's first letter is a capital. */
  isTitleCapitalize?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A line between two parts of a page. */
export function Divider({ title, isTitleCapitalize, style }: DividerProps) {
  const styles = useStyles();
  return (
    <View style={[styles.row, style]}>
      <View style={styles.line} />
      {title ? (
        <>
          <Title translatable capitalize style={[styles.title, isTitleCapitalize && styles.asCased]}>
            {title}
          </Title>
          <View style={styles.line} />
        </>
      ) : null}
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 30 },
  line: { flex: 1, height: 1, backgroundColor: colors.border },
  title: { marginHorizontal: 20, marginBottom: 0 },
  asCased: { textTransform: 'none' },
}));
