import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { Popover } from '@/ui/controls/Popover';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { Typography } from './Typography';

interface LabeledInfoProps {
  /** A translation key, as is the tooltip. */
  label: string;
  value: ReactNode;
  tooltiptext?: string;
  icon?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
}

/** A small label over a value. */
export function LabeledInfo({
  label,
  value,
  tooltiptext,
  icon,
  containerStyle,
  labelStyle,
  valueStyle,
}: LabeledInfoProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={[styles.row, containerStyle]}>
      {icon ? <View style={styles.icon}>{icon}</View> : null}
      <View style={styles.texts}>
        <View style={styles.labelRow}>
          <Typography translate size={12} style={[styles.label, labelStyle]}>
            {label}
          </Typography>
          {tooltiptext ? (
            <Popover
              label={t(tooltiptext)}
              anchor={<MaterialCommunityIcons name="information-outline" size={12} style={styles.hint} />}
            >
              <Typography translate size={12} color="background" style={styles.tooltip}>
                {tooltiptext}
              </Typography>
            </Popover>
          ) : null}
        </View>
        <Typography size={16} style={valueStyle}>
          {value}
        </Typography>
      </View>
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: 'center', marginRight: 20 },
  icon: { marginRight: 15 },
  texts: { flexShrink: 1 },
  labelRow: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: { opacity: 0.5 },
  hint: { color: colors.darkGrey },
  tooltip: { margin: 5, maxWidth: 180 },
}));
