import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { setSearchQuery } from '../state/accountSearch';

export function useAccountSearchQuery() {
  const dispatch = useDispatch();
  const searchQuery = useStateAtPath('accountSearch.searchQuery') ?? '';
  return { searchQuery, setSearchQuery: (text: string) => dispatch(setSearchQuery(text)) };
}
