import { View } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import type { ColorRole } from '@/ui/theme/appTheme';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

/** A text in a white box, to be read over the camera's picture; nothing without a text. */
export function CameraMessage({ text, color }: { text: string; color: ColorRole }) {
  const styles = useStyles();
  if (!text) return null;
  return (
    <View aria-live="polite" style={styles.box}>
      <Typography semiBold size={18} color={color} style={styles.text}>
        {text}
      </Typography>
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  box: {
    alignSelf: 'center',
    paddingVertical: 7,
    paddingHorizontal: 14,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  text: { textAlign: 'center' },
}));
