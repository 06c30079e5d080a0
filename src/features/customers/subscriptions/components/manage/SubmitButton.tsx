/*
 * Offers the two actions on the chosen vehicles, and help. Choosing an action changes no vehicle
 * yet: it records the action and raises the confirmation flag in the store, which makes the dialog
 * swap this view for its question. Help closes the dialog and offers a demo video instead.
 */
import { StyleSheet } from 'react-native';
import { IconButton } from 'react-native-paper';
import { useDispatch, useSelector } from 'react-redux';
import { buildConfig } from '@/core/env/buildConfig';
import {
  selectManageVehicles,
  setConfirmationDialog,
  setConfirmationType,
  type VisibilityAction,
} from '@/features/customers/subscriptions/state/subscriptions';
import { useTranslation } from '@/i18n';
import type { Translate } from '@/i18n/createI18n';
import { showNativeAlert } from '@/platform/alert';
import { openUrl } from '@/platform/urls';
import { Button } from '@/ui/controls/Button';
import { showSnackbar } from '@/ui/controls/snackbar';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { ButtonRow } from '../ButtonRow';

/**
 * A plain function, not a component, so it can't call the translation hook and takes t from its
 * caller.
 */
function offerDemoVideo(t: Translate): void {
  showNativeAlert(t('Do you want to open subscription demo video?'), t('This will redirect you to YouTube'), [
    { text: t('Cancel'), style: 'cancel' },
    {
      text: t('Open video'),
      // A video that can't be opened is ignored without a message; the catch keeps the rejection
      // from going unhandled.
      onPress: () => openUrl(buildConfig.SUBSCRIPTION_DEMO_VIDEO_URL).catch(() => {}),
    },
  ]);
}

export function SubmitButton({ hideModal }: { hideModal: () => void }) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const dispatch = useDispatch();
  const { list } = useSelector(selectManageVehicles);

  const ask = (action: VisibilityAction) => {
    // The buttons stay enabled with nothing chosen, so this check keeps an empty selection from
    // reaching the question.
    if (list.length === 0) return showSnackbar(t('No vehicles selected'));
    dispatch(setConfirmationDialog(true));
    dispatch(setConfirmationType(action));
  };
  const help = () => {
    // The alert is a native one and not part of this dialog, so it can still be shown after the
    // dialog has been told to close.
    hideModal();
    offerDemoVideo(t);
  };

  return (
    <ButtonRow>
      <IconButton
        icon="help-circle-outline"
        iconColor={colors.primary}
        accessibilityLabel={t('Help')}
        onPress={help}
        style={styles.help}
      />
      <Button onPress={() => ask('enable')}>{t('enable')}</Button>
      <Button mode="contained" onPress={() => ask('disable')}>
        {t('Disable')}
      </Button>
    </ButtonRow>
  );
}

/**
 * The automatic right margin takes up the free space of the row and pushes the two action buttons
 * to the other end.
 */
const styles = StyleSheet.create({ help: { margin: 0, marginRight: 'auto' } });
