/*
 * Draws the full-width-label save action of a form: a contained button whose text is the
 * capitalized translation of "update". While loading it can't be pressed, whatever `disabled`
 * says, so one tap can't start a second request.
 */
import { Button } from 'react-native-paper';
import { useTranslation } from '@/i18n';
import { capitalize } from '@/ui/text/textCase';

interface Props {
  loading: boolean;
  disabled: boolean;
  onPress: () => void;
}

export function UpdateButton({ loading, disabled, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <Button
      mode="contained"
      uppercase={false}
      loading={loading}
      disabled={disabled || loading}
      contentStyle={{ height: 48 }}
      onPress={onPress}
    >
      {capitalize(t('update'))}
    </Button>
  );
}
