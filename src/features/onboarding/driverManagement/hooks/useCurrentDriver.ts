import { useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { useStateAtPath } from '@/core/store/useStateAtPath';

/** The listed record of the driver in focus. */
export const useCurrentDriver = () =>
  useSelector(({ visionDriver }: AppState) =>
    visionDriver?.drivers.list.find(({ id }) => id === visionDriver.currentDriver),
  );

/** A number is verified while it is among both the driver's numbers and the verified ones. */
export function useIsDriverPhoneVerified(number: string) {
  const listed = useCurrentDriver();
  const driver = useStateAtPath('visionDriver.newDriver.data') ?? listed;
  const lists = [driver?.phone, driver?.verified_phone];
  return { isVerified: lists.every((numbers) => numbers?.some((entry) => String(entry) === number)) };
}
