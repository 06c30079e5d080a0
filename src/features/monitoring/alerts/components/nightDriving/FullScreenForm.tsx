/*
 * Lays a form under a title bar of its own over the screen, and hides the navigator's header for
 * as long as it is mounted. Closing is left to the caller: the close button and the back handler
 * share `onClose`, and the header returns when the caller stops rendering the form.
 */
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackHandler } from '@/core/navigation/useBackHandler';
import { useTranslation } from '@/i18n';
import { AppBar } from '@/ui/controls/AppBar';
import { BarButton } from '@/ui/controls/BarButton';
import { startCase } from '@/ui/text/textCase';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

interface FullScreenFormProps {
  onClose: () => void;
  children: ReactNode;
}

/** Covers the screen and takes the place of its header. No modal: that would hide the pickers' sheets. */
export function FullScreenForm({ onClose, children }: FullScreenFormProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const navigation = useNavigation();

  // A layout effect runs before the screen is painted, so the two bars aren't seen together. The
  // cleanup brings the header back however the form goes away.
  useLayoutEffect(() => {
    navigation.setOptions({ headerShown: false });
    return () => navigation.setOptions({ headerShown: true });
  }, [navigation]);

  useBackHandler(onClose, true);

  return (
    <View style={[StyleSheet.absoluteFill, styles.cover]}>
      <AppBar
        title={startCase(t('night driving configuration'))}
        end={<BarButton icon="close" label={t('close')} onPress={onClose} />}
      />
      {children}
    </View>
  );
}

/**
 * Raised and opaque, or the log underneath would show through.
 */
const useStyles = makeThemedStyles(({ colors }) => ({ cover: { zIndex: 2, backgroundColor: colors.white } }));
