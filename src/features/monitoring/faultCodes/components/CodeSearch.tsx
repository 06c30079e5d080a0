/*
 * Binds a search field to `dtcs.searchValue` in the store and keeps no text of its own.
 * `useFetchDtcHistory` reads the same value, so a changed text leads to a new history request
 * there, and it empties the value whenever the screen gains focus.
 */
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useTranslation } from '@/i18n';
import { SearchField } from '@/ui/controls/SearchField';
import { withOneCapital } from '@/ui/text/textCase';
import { setDtcSearchValue } from '../state/actions';

export function CodeSearch() {
  const dispatch = useDispatch();
  const { t } = useTranslation();
  // The field gets a string even while nothing is stored.
  const searchValue = useStateAtPath('dtcs.searchValue') ?? '';
  return (
    <SearchField
      value={searchValue}
      onChangeText={(text) => dispatch(setDtcSearchValue(text))}
      placeholder={`${withOneCapital(t('search codes'))}...`}
      style={styles.field}
    />
  );
}

const styles = StyleSheet.create({ field: { marginTop: 12, marginHorizontal: 15 } });
