import { getOTV, isOemAccountId } from '@/core/access/territory';
import { getConfig } from '@/core/config/configStore';

/** Whose vehicles a list holds, by the user and the account. Callers spread it last, over their own options. */
export function getVehicleOptionsBasedOnConfig() {
  const { accountId, user, accountConfig } = getConfig();
  const { isDealerOrServiceOrRccc, isParentOem, isOemDealer } = getOTV();
  return {
    retail_only: Boolean(user?.access_config?.retail_only),
    only_owner: !isDealerOrServiceOrRccc && !accountConfig?.ui_config?.config?.accessAllVehicles,
    otv_tab: isParentOem && (isOemDealer || isOemAccountId(accountId)) ? false : null,
    accountId,
  };
}
