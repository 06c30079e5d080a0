import { StackActions, useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { resetCreateDriver } from '@/features/data/drivers/state/visionDriver';
import { useDriverSave } from './useDriverSave';

/** The save that ends the form. */
export function useLastSave() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  return useDriverSave(() => {
    dispatch(resetCreateDriver());
    navigation.dispatch(StackActions.replace('DriverCreationSuccessScreen'));
  });
}
