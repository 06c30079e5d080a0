import type { ReactNode } from 'react';
import { type DimensionValue, View } from 'react-native';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { INFO_WINDOW_BOTTOM } from '../pageLayout';

interface Props {
  /** Over the marker in the middle of the vehicle's map, and pointing at it, unless given. */
  bottom?: DimensionValue;
  testID?: string;
  children: ReactNode;
}

/** A card that floats in the middle of a map. */
export function InfoBubble({ bottom, testID, children }: Props) {
  const styles = useStyles();
  return (
    <View style={[styles.row, { bottom: bottom ?? INFO_WINDOW_BOTTOM }]}>
      <View style={styles.card} testID={testID}>
        {children}
      </View>
      {bottom === undefined && <View style={styles.tip} />}
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  row: {
    position: 'absolute',
    left: 56,
    right: 56,
    zIndex: 3,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  card: {
    width: '100%',
    minWidth: 250,
    maxWidth: 340,
    gap: 2,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: 12,
    backgroundColor: colors.background,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.25)',
  },
  tip: {
    position: 'absolute',
    bottom: -6,
    width: 14,
    height: 14,
    borderRadius: 2,
    backgroundColor: colors.background,
    transform: [{ rotate: '45deg' }],
  },
}));
