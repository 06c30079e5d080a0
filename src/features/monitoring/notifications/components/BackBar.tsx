/*
 * Draws an app bar with a back button at its start; callers set just the title and the end.
 */
import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { useTranslation } from '@/i18n';
import { AppBar } from '@/ui/controls/AppBar';
import { BarButton } from '@/ui/controls/BarButton';

/** The top bar that each screen of the notifications draws itself. */
export function BackBar(props: Pick<ComponentProps<typeof AppBar>, 'title' | 'end'>) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const goBack = () => {
    // With no earlier screen to return to, a press does nothing.
    if (navigation.canGoBack()) navigation.goBack();
  };
  return <AppBar {...props} start={<BarButton icon="arrow-left" label={t('back')} onPress={goBack} />} />;
}
