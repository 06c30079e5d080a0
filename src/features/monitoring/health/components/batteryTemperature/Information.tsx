/*
 * Puts an info icon on screen as the anchor of a popover that holds a translated text. The bubble
 * takes the lightBlack colour, which the white text needs to stay readable, and the translated
 * label names the control.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { Popover } from '@/ui/controls/Popover';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** Explains the forecast. */
export function Information() {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  return (
    <Popover
      label={t('information')}
      anchor={<Ionicons name="information-circle-outline" size={25} color={colors.primary} />}
      color={colors.lightBlack}
      style={styles.bubble}
    >
      <Typography translate color="white">
        BCT.Description
      </Typography>
    </Popover>
  );
}

const styles = StyleSheet.create({ bubble: { width: 300, padding: 10 } });
