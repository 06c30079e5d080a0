import { useDispatch } from 'react-redux';
import type { DriverRecord } from '@/core/records/driver';
import { setContactDetails, setPersonalDetails } from '@/features/data/drivers/state/newDriverForm';
import { setCurrentDriverId } from '@/features/data/drivers/state/visionDriver';
import { loadDrivers } from '@/features/shared/filters/catalogue/optionLoaders';
import { formOf } from '../formOf';
import type { PersonalStepValues } from '../formRules';
import { useNameSearch } from './useNameSearch';

const search = (name: string, accountId: string) => loadDrivers(name, accountId, { psize: 100 });

/** The account's drivers whom a sighting might show. Choosing one fills both steps of the form. */
export function useDriversList({
  onSelectExistingDriver,
}: {
  onSelectExistingDriver: (values: PersonalStepValues) => void;
}) {
  const dispatch = useDispatch();
  const { searchText, setSearchText, items: drivers, onTryAgain } = useNameSearch(search);

  const onChangeItem = ({ value }: { value: DriverRecord }) => {
    const { personalDetails, contactDetails } = formOf(value);
    dispatch(setPersonalDetails(personalDetails));
    dispatch(setContactDetails(contactDetails));
    dispatch(setCurrentDriverId(value.id));
    onSelectExistingDriver({ ...personalDetails, phoneNumber: contactDetails.phoneNumber });
  };

  return { searchText, setSearchText, drivers, onTryAgain, onChangeItem };
}
