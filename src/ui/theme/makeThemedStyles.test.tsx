import { renderHook } from '@testing-library/react-native';
import { makeThemedStyles } from './makeThemedStyles';
import { ThemeWrapper } from './renderWithTheme';

const useStyles = makeThemedStyles(({ colors }) => ({
  row: { flexDirection: 'row', opacity: (isDimmed: boolean) => (isDimmed ? 0.5 : 1) },
  text: { color: colors.moving },
}));

test('a property that is a function follows the argument, and equal arguments keep the sheet', () => {
  const { result, rerender } = renderHook(useStyles, { wrapper: ThemeWrapper, initialProps: true });
  const dimmed = result.current;
  expect(dimmed).toEqual({ row: { flexDirection: 'row', opacity: 0.5 }, text: { color: '#44BBA4' } });

  rerender(true);
  expect(result.current).toBe(dimmed);
  rerender(false);
  expect(result.current.row.opacity).toBe(1);
});
