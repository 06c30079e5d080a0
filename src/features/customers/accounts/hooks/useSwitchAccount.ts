import { Keyboard } from 'react-native';
import { useDispatch } from 'react-redux';
import { getOTV } from '@/core/access/territory';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { setConfig } from '@/core/config/configStore';
import { MAIN_MAP_PAGE } from '@/core/constants/vehicles';
import { navigate } from '@/core/navigation/navigation';
import type { AccountRecord } from '@/core/records/account';
import { accountList } from '@/features/data/accountList/state/accountList';
import { setMapFilterValue } from '@/features/data/mapState/state/map';
import { getSpecsList } from '@/features/data/specList/state/specList';
import { resetVehicleList } from '@/features/data/vehicle/state/actions/list';
import { setSelectedAccount } from '../state/accountSearch';

const profileOf = ({ id, display_name, accounts_with_access, type, location }: AccountRecord) => ({
  displayName: display_name,
  accountId: id,
  accounts_with_access,
  type,
  location,
});

/** The tab of other-territory vehicles must not stay as the account before left it: the next may have no way to undo it. */
const resetTerritoryTab = (account: AccountRecord) =>
  setMapFilterValue(MAIN_MAP_PAGE, { otv: getOTV(profileOf(account)).makeOnlyOtvVisible });

/** The three ways from the account list into an account. */
export function useSwitchAccount() {
  const dispatch = useDispatch();
  const analytics = useMixpanel();

  const beginSwitch = () => {
    analytics?.track('AppV2: Account Select');
    Keyboard.dismiss();
  };

  const switchCurrentAccount = (record: AccountRecord) => {
    beginSwitch();
    const account = { ...profileOf(record), service_area_radius: record.service_area_radius };
    setConfig({ accountId: record.id, account });
    const { makeOnlyOtvVisible, isOTVAvailable } = getOTV(account);
    dispatch(getSpecsList());
    dispatch(resetVehicleList());
    dispatch(setSelectedAccount([]));
    dispatch(
      setMapFilterValue(MAIN_MAP_PAGE, {
        otv: makeOnlyOtvVisible,
        showServiceArea: true,
        showGeofence: true,
        showVehicleTag: !isOTVAvailable,
      }),
    );
    navigate('VehicleScreen', {
      cancelFetchAccounts: true,
      clearPreviousSearch: Date.now(),
      count: Math.random(),
    });
  };

  const openVehicleOf = (record: AccountRecord, displayName: string, plate: string | undefined) => {
    beginSwitch();
    const accountId = record.id;
    setConfig({ accountId, account: { displayName, accountId } });
    // Search results aren't stored, and the account's units and switches are read from its stored record.
    dispatch(accountList({ accountId, refreshAccountState: true, getCheckedInUser: true }));
    dispatch(getSpecsList());
    dispatch(resetVehicleList());
    dispatch(resetTerritoryTab(record));
    navigate('VehicleScreen', { cancelFetchAccounts: true, searchText: plate });
  };

  const openOverview = (record: AccountRecord) => {
    setConfig({ accountId: record.id, account: profileOf(record) });
    dispatch(resetTerritoryTab(record));
    navigate('AMCheckScreen', {
      screen: 'AMOverviewScreen',
      params: { customerAccountId: record.id, customerDisplayName: record.display_name },
    });
  };

  return { switchCurrentAccount, openVehicleOf, openOverview };
}
