/*
 * Draws a floating pill with a translated word and hands each press to its caller. It moves no map
 * itself, so what recentring means is decided by whoever passes `onPress`.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { OVER_MAP_SHADOW } from '@/ui/map/MapAction';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

export function RecenterButton({ onPress, style }: { onPress: () => void; style?: StyleProp<ViewStyle> }) {
  const styles = useStyles();
  return (
    <View style={[styles.frame, style]}>
      <TouchableRipple borderless accessibilityRole="button" style={styles.button} onPress={onPress}>
        <Typography translatable toUpper semiBold size={14} color="primary">
          recenter
        </Typography>
      </TouchableRipple>
    </View>
  );
}

/**
 * The radius of 20 is half the button's height of 40, which rounds the ends fully.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  frame: { borderRadius: 20, backgroundColor: colors.white, boxShadow: OVER_MAP_SHADOW },
  button: { height: 40, justifyContent: 'center', paddingHorizontal: 18, borderRadius: 20 },
}));
