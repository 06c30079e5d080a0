/*
 * Draws two check boxes, one for ignored and one for verified events. It keeps no state of its
 * own: the host owns both values and has to pass the new ones back after a setter was called.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n';
import { CheckBox } from '@/ui/controls/CheckBox';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { labelOf } from '../chartTexts';

/**
 * The two choices are independent; changing one leaves the other as it is.
 */
interface ControlPanelProps {
  isIgnored: boolean;
  setIsIgnored: (isIgnored: boolean) => void;
  isVerified: boolean;
  setIsVerified: (isVerified: boolean) => void;
}

/** Chooses events by how people have judged them. */
export function ControlPanel({ isIgnored, setIsIgnored, isVerified, setIsVerified }: ControlPanelProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <CheckBox value={isIgnored} onValueChange={setIsIgnored} title={labelOf(t, 'Get Ignored')} />
      <CheckBox value={isVerified} onValueChange={setIsVerified} title={labelOf(t, 'get verified')} />
    </View>
  );
}

/**
 * The row wraps, so long translated titles move the second box to a new line.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 20,
    paddingVertical: 4,
    paddingHorizontal: 10,
    backgroundColor: colors.background,
  },
}));
