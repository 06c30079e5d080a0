import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { forCapitals } from '@/i18n/letterCase';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface AlertTagChipProps {
  /** Shown untranslated, in capitals. */
  label: string;
  icon?: keyof typeof MaterialCommunityIcons.glyphMap;
  textColor?: string;
  color?: string;
  textStyle?: StyleProp<TextStyle>;
}

/** A small mark on an alert or a geofence. */
export function AlertTagChip({ label, icon, textColor = '#000', color, textStyle }: AlertTagChipProps) {
  const { colors } = useAppTheme();
  return (
    <View style={[styles.chip, { backgroundColor: color ?? colors.background_light_grey }]}>
      <Typography size={10} style={[styles.text, { color: textColor }, textStyle]}>
        {icon && <MaterialCommunityIcons name={icon} size={10} color={textColor} />}
        {` ${forCapitals(label)}`}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 5,
    marginRight: 5,
    paddingVertical: 2,
    paddingHorizontal: 7,
    borderRadius: 10,
  },
  text: { textTransform: 'uppercase' },
});
