import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { setRefreshAccounts } from '../state/amCheckin';

/** The flag whose every change makes the account list repeat its search. */
export function useToggleAccountRefresh() {
  const dispatch = useDispatch();
  const refreshAccounts = useStateAtPath('amCheckin.refreshAccounts') ?? false;
  return { refreshAccounts, setRefreshAccounts: () => dispatch(setRefreshAccounts(!refreshAccounts)) };
}
