/*
 * Offers to add a driver, as a floating or a plain button, and opens the form empty. Both looks
 * share one handler, which resets the store before it navigates.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import {
  clearFormDetails,
  setFirstEditType,
  setFormEditType,
} from '@/features/data/drivers/state/newDriverForm';
import { setCurrentUnverifiedDriver } from '@/features/data/drivers/state/unverifiedDriversList';
import { setCurrentDriverId } from '@/features/data/drivers/state/visionDriver';
import { useTranslation } from '@/i18n';
import { AnimatedFAB } from '@/ui/controls/AnimatedFAB';
import { Button } from '@/ui/controls/Button';

export function NewDriverButton({ isFAB = false }: { isFAB?: boolean }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useNavigation();

  const openEmptyForm = () => {
    // The store outlasts the form's screen, so what an earlier driver left there is cleared first.
    // The edit types follow clearFormDetails, so that it can't undo them.
    dispatch(setCurrentDriverId(null));
    dispatch(setCurrentUnverifiedDriver(null));
    dispatch(clearFormDetails());
    dispatch(setFormEditType('create'));
    // KycFormHeader takes its title from this value: 'create' gives 'New Driver Details'.
    dispatch(setFirstEditType('create'));
    navigation.navigate('DriverKycFormScreen');
  };

  return isFAB ? (
    <AnimatedFAB icon="account-plus" label={t('Add Driver')} onPress={openEmptyForm} style={styles.fab} />
  ) : (
    <Button icon="account-plus" onPress={openEmptyForm}>
      {t('new driver')}
    </Button>
  );
}

const styles = StyleSheet.create({ fab: { right: 10, bottom: 10 } });
