import { StyleSheet, View } from 'react-native';
import { buildConfig } from '@/core/env/buildConfig';
import { isZeltBuild } from '@/core/env/variants';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { isPartnerBuild } from '../partnerFlags';
import { CreditsText } from './CreditsText';
import { LinkText } from './LinkText';

const SUPPORT_DATA = {
  ortexSupportMail: buildConfig.ORTEX_SUPPORT_EMAIL,
  supportNumber: buildConfig.ORTEX_SUPPORT_PHONE,
};
const ZELT_SUPPORT_DATA = {
  ortexSupportMail: buildConfig.ZELT_SUPPORT_EMAIL,
  supportNumber: buildConfig.ZELT_SUPPORT_PHONE,
};
const { ortexSupportMail, supportNumber } = isZeltBuild ? ZELT_SUPPORT_DATA : SUPPORT_DATA;

const withoutBlanks = (text: string) => text.replace(/\s/g, '');

/** Whom the partners' users ask for help. */
export function BottomMailNumberView() {
  const { colors } = useAppTheme();
  if (!isPartnerBuild) return null;
  return (
    <View style={styles.box}>
      <Typography size={13}>Having issues logging in?</Typography>
      <LinkText label={ortexSupportMail} url={`mailto:${withoutBlanks(ortexSupportMail)}`} size={13} />
      <LinkText label={supportNumber} url={`tel:${withoutBlanks(supportNumber)}`} size={13} />
      {isZeltBuild ? null : <CreditsText style={{ color: colors.backdrop }} />}
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', gap: 6, paddingVertical: 16 } });
