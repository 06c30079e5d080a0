import { useState } from 'react';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { EMPTY_DRIVER_FORM } from '@/features/data/drivers/state/newDriverForm';

/** The form as it was stored when the step opened. The last save empties it while its step is still sliding out. */
export function useStoredForm() {
  const [form] = useState(useStateAtPath('newDriverForm.driverForm') ?? EMPTY_DRIVER_FORM);
  return form;
}
