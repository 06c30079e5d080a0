import type { ReactElement } from 'react';
import { View } from 'react-native';
import { IconButton } from 'react-native-paper';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { Button } from './Button';
import { CustomModal } from './CustomModal';

export interface AlertModalButton {
  /** Shown as given; callers translate it. */
  text: string;
  isPrimary?: boolean;
  loading?: boolean;
  onPress?: () => void;
}

interface AlertModalProps {
  visible: boolean;
  /** Translation key. */
  title: string;
  /** A translation key, or a composed text that is shown as it is. */
  subtitle?: string | ReactElement;
  buttons?: AlertModalButton[];
  /** Every way out of the dialog ends here. */
  onClose: () => void;
  /** Leaves the buttons as the only way out. */
  hideCloseButton?: boolean;
}

export function AlertModal({
  visible,
  title,
  subtitle,
  buttons = [],
  onClose,
  hideCloseButton = false,
}: AlertModalProps) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();

  // Closed first: the action may navigate away.
  const press = ({ onPress }: AlertModalButton) => {
    onClose();
    onPress?.();
  };

  return (
    <CustomModal
      isVisible={visible}
      animation="fade"
      onBackButtonPress={hideCloseButton ? undefined : onClose}
    >
      <View role="alertdialog" aria-label={t(title)} style={styles.box}>
        <View style={styles.header}>
          <Typography translate semiBold size={20} style={styles.title}>
            {title}
          </Typography>
          {!hideCloseButton && (
            <IconButton
              icon="close"
              iconColor={colors.muted_text}
              accessibilityLabel={t('close')}
              onPress={onClose}
              style={styles.close}
            />
          )}
        </View>
        {subtitle ? (
          <Typography translatable capitalize size={15} style={styles.body}>
            {subtitle}
          </Typography>
        ) : null}
        <View style={styles.buttons}>
          {(buttons.length > 0 ? buttons : [{ text: t('done'), isPrimary: true }]).map((button) => (
            <Button
              key={button.text}
              mode={button.isPrimary ? 'contained' : 'text'}
              loading={button.loading}
              disabled={button.loading}
              contentStyle={styles.button}
              onPress={() => press(button)}
            >
              {button.text}
            </Button>
          ))}
        </View>
      </View>
    </CustomModal>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  box: {
    width: '100%',
    maxWidth: 440,
    alignSelf: 'center',
    padding: 15,
    paddingTop: 7.5,
    borderRadius: 10,
    backgroundColor: colors.background,
  },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  title: { flex: 1, paddingVertical: 10 },
  close: { marginTop: 0, marginRight: -5 },
  body: { lineHeight: 21 },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: 8,
    marginTop: 15,
  },
  button: { height: 44 },
}));
