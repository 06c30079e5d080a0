/*
 * Draws a pressable pill laid absolutely over its parent, 10 pixels in from either side. The
 * caller gives the vertical place, so that bars can be stacked: at a height of 32, bars at 50 and
 * 90 leave 8 pixels between them.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable } from 'react-native';
import { useFloatingMapInfo } from '@/features/maps/baseMap/hooks/useFloatingMapInfo';
import { OVER_MAP_SHADOW } from '@/ui/map/MapAction';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

interface Props {
  text: string;
  top: number;
  /**
   * For a `text` that names a value and not an action, such as a dealer's name. Without it `text`
   * itself is the label.
   */
  accessibilityLabel?: string;
  onPress: () => void;
}

/** Looks like a search field over the map, and opens a picker. It fades behind a dealer's card. */
export function SearchBarTextView({ text, top, accessibilityLabel, onPress }: Props) {
  const styles = useStyles();
  // While this is set the bar drops to an opacity of 0.7, but it still takes presses.
  const { floatingMapInfo } = useFloatingMapInfo();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? text}
      style={[styles.bar, { top, opacity: floatingMapInfo ? 0.7 : 1 }]}
      onPress={onPress}
    >
      <MaterialCommunityIcons name="magnify" size={24} style={styles.icon} />
      <Typography size={15} color="lightBlack" numberOfLines={1} style={styles.text}>
        {text}
      </Typography>
    </Pressable>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  bar: {
    position: 'absolute',
    left: 10,
    right: 10,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    borderRadius: 16,
    backgroundColor: colors.white,
    boxShadow: OVER_MAP_SHADOW,
  },
  icon: { color: colors.lightgrey },
  text: { flex: 1 },
}));
