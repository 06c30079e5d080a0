import { StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import type { ColorRole } from '@/ui/theme/appTheme';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** A state in white capitals on its colour. */
export function Pill({ text, color }: { text: string; color: ColorRole }) {
  const { colors } = useAppTheme();
  return (
    <View style={[styles.pill, { backgroundColor: colors[color] }]}>
      <Typography bold toUpper size={14} color="white">
        {text}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    minHeight: 26,
    paddingHorizontal: 12,
    borderRadius: 13,
  },
});
