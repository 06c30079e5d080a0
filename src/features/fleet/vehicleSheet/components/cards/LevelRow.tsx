import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { ProgressBar } from '@/ui/controls/ProgressBar';
import { Typography } from '@/ui/text/Typography';
import { withOneCapital } from '@/ui/text/textCase';

interface LevelRowProps {
  /** No number: no bar. */
  ratio: number;
  color: string;
  percentText: string;
  levelText?: string;
  capacityText: string;
}

/** A tank in one line. */
export function LevelRow({ ratio, color, percentText, levelText, capacityText }: LevelRowProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      {Number.isFinite(ratio) && <ProgressBar progress={ratio} color={color} />}
      <Typography style={styles.text}>
        <Typography semiBold size={16}>
          {percentText}
        </Typography>
        {levelText ? ` • ${levelText}` : ''}
        {` • ${capacityText} ${withOneCapital(t('capacity'))}`}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
});
