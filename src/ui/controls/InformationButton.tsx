import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { Popover } from './Popover';

/** An icon that explains something in a bubble; `text` is a translation key. */
export function InformationButton({ text }: { text: string }) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <Popover
      label={t(text)}
      anchor={<Ionicons name="information-circle-outline" size={20} style={styles.icon} />}
    >
      <Typography translate color="background" style={styles.text}>
        {text}
      </Typography>
    </Popover>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  icon: { color: colors.primary, textAlign: 'center', marginLeft: 15, marginRight: 10 },
  text: { marginVertical: 5, marginHorizontal: 3, textAlign: 'center' },
}));
