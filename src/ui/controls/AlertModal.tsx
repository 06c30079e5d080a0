import type { ReactElement } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { Button } from './Button';
import { ClosableTitle } from './ClosableTitle';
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
        <ClosableTitle
          title={t(title)}
          onClose={hideCloseButton ? undefined : onClose}
          style={styles.title}
        />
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
  title: { minHeight: 48, marginRight: -5 },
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
