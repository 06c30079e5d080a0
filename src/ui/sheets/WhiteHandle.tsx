import type { BottomSheetHandleProps } from '@gorhom/bottom-sheet';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { SheetHandle } from './SheetHandle';

/** The usual handle of a sheet, on the colour of the page. */
export function WhiteHandle(props: BottomSheetHandleProps) {
  const styles = useStyles();
  return <SheetHandle {...props} style={styles.handle} indicatorStyle={styles.indicator} />;
}

const useStyles = makeThemedStyles(({ colors }) => ({
  handle: { borderTopLeftRadius: 15, borderTopRightRadius: 15, backgroundColor: colors.background },
  indicator: { backgroundColor: colors.borderColor },
}));
