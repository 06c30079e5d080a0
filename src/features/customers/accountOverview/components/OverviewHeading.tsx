/*
 * Stacks the translated screen title over the display name of the account in the config. A missing
 * or empty name gives way to the translated "Vehicles", so the second line always has a text
 * source.
 */
import { View } from 'react-native';
import { useAccountInConfig } from '@/core/config/ConfigProvider';
import { useTranslation } from '@/i18n';
import { BarTitle } from '@/ui/controls/BarTitle';
import { Typography } from '@/ui/text/Typography';
import { startCase } from '@/ui/text/textCase';

export function OverviewHeading() {
  const { t } = useTranslation();
  const name = useAccountInConfig()?.displayName;
  return (
    <View>
      <BarTitle>{startCase(t('overview'))}</BarTitle>
      <Typography size={13} color="muted_text" numberOfLines={1}>
        {name || t('Vehicles')}
      </Typography>
    </View>
  );
}
