import { useAccessConfig } from '@/core/config/ConfigProvider';

/** The right to enable and disable vehicles. */
export const useCanManageVehicles = () => Boolean(useAccessConfig()?.finance_management?.manage_vehicles);
