import { StyleSheet } from 'react-native';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

/** The columns that the header and the rows of a fault table share. */
export const useTableStyles = makeThemedStyles(({ colors }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.border,
  },
  status: { flex: 1 },
  code: { flex: 1.3 },
  issue: { flex: 3.7 },
  'set on': { flex: 2 },
}));
