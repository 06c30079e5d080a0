import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { useDispatch } from 'react-redux';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { getSpecsList } from '@/features/data/specList/state/specList';
import { DatePickerButton } from '@/ui/datePicker/DatePickerButton';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { OverviewWidgets } from '../components/OverviewWidgets';
import { AMContextProvider, useAMContext } from '../hooks/useAMContext';

/** How the current account uses the service, for its account manager. */
export function AMOverviewScreen() {
  const styles = useStyles();
  const dispatch = useDispatch();
  const accountId = useCurrentAccountIdInConfig();

  // biome-ignore lint/correctness/useExhaustiveDependencies: another account has other specifications
  useEffect(() => {
    // They tell which vehicles' fuel is weighed, and the vehicle list may never have been open.
    dispatch(getSpecsList({}));
  }, [dispatch, accountId]);

  // The period and the chosen specifications end with their account, should a push change it under the screen.
  return (
    <AMContextProvider key={accountId}>
      <DatePickerContainer />
      <ScrollView style={styles.page} contentContainerStyle={styles.cards}>
        <OverviewWidgets />
      </ScrollView>
    </AMContextProvider>
  );
}

function DatePickerContainer() {
  const period = useAMContext();
  return period && <DatePickerButton {...period} timeEnabled={false} />;
}

const useStyles = makeThemedStyles(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.lightBackground },
  cards: { paddingTop: 7 },
}));
