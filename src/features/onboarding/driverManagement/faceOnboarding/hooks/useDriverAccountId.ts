/*
 * Hands on the current account id from the config as driverAccountId.
 */
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';

export const useDriverAccountId = () => ({ driverAccountId: useCurrentAccountIdInConfig() });
