/*
 * Themed styles that SearchBar and VehicleListModal share, so a change here shows in both.
 */
import { StyleSheet } from 'react-native';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

/**
 * `rows` has `flexGrow` and not `flex`, so that an empty list's placeholder can fill the page
 * while a long list still outgrows it and scrolls.
 */
export const usePickerStyles = makeThemedStyles(({ colors }) => ({
  modal: { margin: 0 },
  page: { flex: 1, backgroundColor: colors.background },
  bar: { flexDirection: 'row', alignItems: 'center', paddingVertical: 4, paddingLeft: 4, paddingRight: 12 },
  fill: { flex: 1 },
  note: { paddingHorizontal: 20, paddingVertical: 8, backgroundColor: colors.primarySuperLight },
  rows: { flexGrow: 1 },
  row: {
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.border,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  chip: {
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: colors.background_light_grey,
  },
}));
