import { View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export function RefreshListPopup({ visible, reloadList }: { visible: boolean; reloadList: () => void }) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  if (!visible) return null;
  return (
    <View role="alert" style={styles.bar}>
      <Typography translate semiBold color="background" style={styles.text}>
        refresh_msg
      </Typography>
      <Button mode="text" textColor={colors.background} onPress={() => reloadList()}>
        {t('refresh')}
      </Button>
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingLeft: 14,
    backgroundColor: colors.major,
  },
  text: { flex: 1 },
}));
