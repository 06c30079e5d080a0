import { useDispatch } from 'react-redux';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import type { DriverRecord } from '@/core/records/driver';
import { setContactDetails, setPersonalDetails } from '@/features/data/drivers/state/newDriverForm';
import { setCurrentDriverId } from '@/features/data/drivers/state/visionDriver';
import { loadDrivers } from '@/features/shared/filters/catalogue/optionLoaders';
import { useOptionSearch } from '@/features/shared/filters/hooks/useOptionSearch';
import { formOf } from '../formOf';
import type { PersonalStepValues } from '../formRules';

/** The account's drivers whom a sighting might show. Choosing one fills both steps of the form. */
export function useDriversList({
  onSelectExistingDriver,
}: {
  onSelectExistingDriver: (values: PersonalStepValues) => void;
}) {
  const dispatch = useDispatch();
  const accountId = useCurrentAccountIdInConfig() ?? '';
  const { items, onSearch, onTryAgain } = useOptionSearch(
    (name) => loadDrivers(name, accountId, { psize: 100 }),
    accountId,
  );

  const onChangeItem = ({ value }: { value: DriverRecord }) => {
    const { personalDetails, contactDetails } = formOf(value);
    dispatch(setPersonalDetails(personalDetails));
    dispatch(setContactDetails(contactDetails));
    dispatch(setCurrentDriverId(value.id));
    onSelectExistingDriver({ ...personalDetails, phoneNumber: contactDetails.phoneNumber });
  };

  return { drivers: items, setSearchText: onSearch, onTryAgain, onChangeItem };
}
