import { RUDVALEN_ID, VOZ_OEM_ID } from '@/core/constants/partners';
import type { NetworkSearch } from './types';

const WORKSHOPS = 'authorised_service_center,oem_dealer';

interface Asker {
  isZeltBuild: boolean;
  isCeAccount: boolean;
  accountId?: string | null;
}

/** Asks for the whole network of the maker that a build and an account belong to. */
export function getNetworkSearch({ isZeltBuild, isCeAccount, accountId }: Asker): NetworkSearch {
  const maker = isCeAccount ? VOZ_OEM_ID : RUDVALEN_ID;
  return {
    type: isZeltBuild ? WORKSHOPS : `${WORKSHOPS},rudvalen_customer_care_center`,
    parent: (isZeltBuild ? accountId : maker || accountId) || '',
    getAll: true,
    psize: 300,
  };
}
