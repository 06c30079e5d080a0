import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { memo } from 'react';
import { ActivityIndicator, type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';
import { hasSameContent } from '@/ui/text/hasSameContent';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export type Placement = Pick<ViewStyle, 'top' | 'right' | 'bottom' | 'left'>;

/** What lifts a control off the map. */
export const OVER_MAP_SHADOW = '0 1px 4px rgba(0, 0, 0, 0.3)';

export interface MapActionProps {
  /** Where it floats over the map. Without one it stands in its parent's row or column. */
  position?: Placement;
  containerStyle?: StyleProp<ViewStyle>;
  btnContainer?: StyleProp<ViewStyle>;
  testId?: string;
  /** For screen readers. */
  accessibilityLabel?: string;
  onPress?: () => void;
  icon?: keyof typeof MaterialCommunityIcons.glyphMap;
  /** A glyph of the app's own font; wins over `icon`. */
  marsolvIcon?: GlyphName;
  size?: number;
  color?: string;
  label?: string;
  loading?: boolean;
  /** Crosses the icon out. */
  showCrossIcon?: boolean;
  crossIconColor?: string;
  showRedDot?: boolean;
}

/** The round button on a map. */
export const MapAction = memo(function MapAction({
  position,
  containerStyle,
  btnContainer,
  testId,
  accessibilityLabel,
  onPress,
  icon,
  marsolvIcon,
  size = 25,
  color,
  label,
  loading = false,
  showCrossIcon = false,
  crossIconColor,
  showRedDot = false,
}: MapActionProps) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  const look = { size, color: color ?? colors.muted_text };

  return (
    <View testID={testId} style={[styles.frame, position && styles.floating, position, containerStyle]}>
      {loading ? (
        <ActivityIndicator color={colors.inactive_color} style={styles.content} />
      ) : (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={accessibilityLabel}
          onPress={onPress}
          style={[styles.content, btnContainer]}
        >
          {marsolvIcon ? (
            <AppIcon name={marsolvIcon} {...look} />
          ) : (
            <MaterialCommunityIcons name={icon} {...look} />
          )}
          {label ? (
            <Typography semiBold toUpper size={14} color="muted_text" style={styles.label}>
              {label}
            </Typography>
          ) : null}
          {showCrossIcon && (
            <MaterialCommunityIcons
              name="circle-off-outline"
              size={34}
              color={crossIconColor ?? colors.ortexRed}
              style={styles.cross}
            />
          )}
        </TouchableOpacity>
      )}
      {showRedDot && <View testID="red-dot" style={styles.dot} />}
    </View>
  );
}, hasSameContent);

const useStyles = makeThemedStyles(({ colors }) => ({
  frame: { zIndex: 2, borderRadius: 100, backgroundColor: colors.white, boxShadow: OVER_MAP_SHADOW },
  floating: { position: 'absolute' },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 40,
    height: 40,
    paddingHorizontal: 5,
  },
  label: { marginLeft: 4, marginRight: 10 },
  cross: { position: 'absolute', top: 3, left: 3 },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 12,
    height: 12,
    borderRadius: 6,
    backgroundColor: colors.ortexRed,
  },
}));
