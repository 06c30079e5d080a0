import { BottomSheetHandle, type BottomSheetHandleProps } from '@gorhom/bottom-sheet';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

/** The usual handle of a sheet, on the colour of the page. */
export function WhiteHandle(props: BottomSheetHandleProps) {
  const styles = useStyles();
  return <BottomSheetHandle {...props} style={styles.handle} indicatorStyle={styles.indicator} />;
}

const useStyles = makeThemedStyles(({ colors }) => ({
  handle: { borderTopLeftRadius: 15, borderTopRightRadius: 15, backgroundColor: colors.background },
  indicator: { backgroundColor: colors.borderColor },
}));
