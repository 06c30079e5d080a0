import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';
import { Typography } from '@/ui/text/Typography';

interface Props {
  onTryAgain: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Says that a request has failed where a picture has no room, such as in a lowered sheet or a card. */
export function FailureLine({ onTryAgain, style }: Props) {
  const { t } = useTranslation();
  return (
    <View style={[styles.line, style]}>
      <Typography translatable capitalize color="muted_text" style={styles.text}>
        something went wrong
      </Typography>
      <Button mode="text" compact onPress={onTryAgain}>
        {t('try again')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  text: { flexShrink: 1 },
});
