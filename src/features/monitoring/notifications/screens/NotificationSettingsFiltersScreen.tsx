/*
 * Lists the alert types for the chosen user, with a search, and opens one type for editing or
 * disables them all. useTypeSettings supplies the rows, the loading and failure states and the
 * functions that change them; this screen adds only the search text and the confirmation. The
 * account's label comes from the route, whereas the user comes from the hook.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { ActivityIndicator, FlatList, LogBox, StyleSheet } from 'react-native';
import { navigate } from '@/core/navigation/navigation';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { useTranslation } from '@/i18n';
import { AlertModal } from '@/ui/controls/AlertModal';
import { BarTitle } from '@/ui/controls/BarTitle';
import { Button } from '@/ui/controls/Button';
import { NoOptions } from '@/ui/controls/NoOptions';
import { SearchField } from '@/ui/controls/SearchField';
import { useAlertModal } from '@/ui/controls/useAlertModal';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { Typography } from '@/ui/text/Typography';
import { withOneCapital } from '@/ui/text/textCase';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { BackBar } from '../components/BackBar';
import { TypeRow } from '../components/settings/TypeRow';
import { useTypeSettings } from '../hooks/useTypeSettings';
import { getTypeLabel } from '../typeSettings';
import type { NotificationTypeSetting } from '../types';

/** Which alert types reach one user in one account, and how. */
export function NotificationSettingsFiltersScreen() {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const { params } = useRoute<RouteProp<RouteParamList, 'NotificationSettingsFiltersScreen'>>();
  const { user, rows, isLoading, tryAgain, changeValueHandler, disableAll } = useTypeSettings();
  const { alertVisible, showAlert: showPopup, hideAlert } = useAlertModal();
  const [search, setSearch] = useState('');

  // The label is made before filtering, so the search matches the translated text people see
  // rather than the raw type name. Both sides are lowercased: 'FUEL' and 'fuel' find the same
  // rows. The label stays with its row and is passed on to TypeRow.
  const found = rows
    .map((row) => ({ row, label: withOneCapital(t(getTypeLabel(row.name))) }))
    .filter(({ label }) => label.toLowerCase().includes(search.toLowerCase()));

  // Hands the editing screen the row and a callback, through which the saved row gets back to this
  // list. The warning has to be silenced before navigate, since that call is what puts the
  // function into the navigation state.
  const open = (item: NotificationTypeSetting) => {
    // The function needs to outlive neither the app nor this screen, so it may travel with the route.
    LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);
    navigate('NotificationFilterTypesScreen', { item, changeValueHandler });
  };

  // The list's empty slot covers three cases: a spinner while loading, a retry when tryAgain is
  // given, and 'no options' when rows exist but the search matches none. Disabling everything
  // takes a confirmation first, and its button stays off while there are no rows to act on.
  return (
    <>
      <BackBar
        title={
          <>
            <BarTitle>{user?.label ?? ''}</BarTitle>
            <Typography size={13} color="muted_text" numberOfLines={1}>
              {params?.currentAccountLabel || '--'}
            </Typography>
          </>
        }
        end={
          <Button compact disabled={rows.length === 0} contentStyle={styles.button} onPress={showPopup}>
            {t('disable all')}
          </Button>
        }
      />
      <SearchField
        value={search}
        onChangeText={setSearch}
        placeholder={`${withOneCapital(t('search alerts'))} ...`}
        style={styles.search}
      />
      <FlatList
        data={found}
        contentContainerStyle={styles.list}
        ListEmptyComponent={
          <>
            {isLoading && <ActivityIndicator color={colors.primary} style={styles.waiting} />}
            {tryAgain && <EmptyStateInfographic hasFailed onTryAgain={tryAgain} />}
            {rows.length > 0 && <NoOptions />}
          </>
        }
        keyExtractor={({ row }) => row.name}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => <TypeRow {...item} onPress={() => open(item.row)} />}
      />
      <AlertModal
        visible={alertVisible}
        title="are you sure"
        subtitle="this will disable all alerts"
        buttons={[
          { text: t('cancel') },
          { text: t('yes'), isPrimary: true, onPress: () => void disableAll() },
        ]}
        onClose={hideAlert}
      />
    </>
  );
}

/**
 * flexGrow lets the content fill the list's height when there are few rows or none, while a longer
 * list still scrolls.
 */
const styles = StyleSheet.create({
  button: { height: 44 },
  list: { flexGrow: 1 },
  waiting: { marginTop: 30 },
  search: { marginHorizontal: 16, marginVertical: 10 },
});
