import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

/** Of a card of the list, and of its placeholder. */
export const useCardStyles = makeThemedStyles(({ colors }) => ({
  card: {
    marginTop: 10,
    marginHorizontal: 12,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.background,
  },
  content: { flexDirection: 'row', gap: 8, paddingHorizontal: 14, paddingTop: 12, paddingBottom: 4 },
  facts: { flex: 1 },
  buttons: { flexDirection: 'row', marginLeft: -10 },
  button: { borderRadius: 8 },
  buttonContent: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 40, paddingHorizontal: 10 },
}));
