/*
 * Joins the user's chosen filters with the alert scope and shows the resulting log in a Widget.
 * The filters are handed over under LOG_WIDGET, while the widget's config is built from the
 * language, the units, the fuels, the time and the log's pages. In an Ortex build the log is
 * wrapped for night driving.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { isOrtexBuild } from '@/core/env/variants';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { useVehicleFuelOf } from '@/core/units/useVehicleFuel';
import { fetchAccountConfig } from '@/features/customers/accounts/state/accountConfig';
import { useAlertScope } from '@/features/monitoring/alerts/hooks/useAlertScope';
import { useAlertsFilters } from '@/features/monitoring/alerts/hooks/useAlertsFilters';
import { useLogPages } from '@/features/monitoring/alerts/hooks/useLogPages';
import { useWidgetFilters } from '@/features/monitoring/alerts/hooks/useWidgetFilters';
import { getSelectionQuery } from '@/features/monitoring/alerts/list/alertTypeSelections';
import { FIXED_TURKISH } from '@/features/monitoring/alerts/list/turkishSentences';
import { LOG_WIDGET } from '@/features/monitoring/alerts/list/widgetIds';
import { Widget } from '@/features/shared/widgets/components/Widget';
import { useTranslation } from '@/i18n';
import { useNow } from '@/ui/dates/useNow';
import { NightDrivingWrapper } from '../nightDriving/NightDrivingWrapper';
import { getAlertsConfig } from './alertsConfig';

/** The alerts of the chosen types, period and vehicles, newest first. */
export function AlertList() {
  const dispatch = useDispatch();
  const { selectedFilters } = useAlertsFilters();
  const scope = useAlertScope();
  const { currentAccountId } = scope;
  // The spread scope comes first, so the selected types and their query win over fields of the
  // same name.
  useWidgetFilters(LOG_WIDGET, {
    ...scope,
    selected_alert_types: selectedFilters,
    selectionQuery: getSelectionQuery(selectedFilters),
  });

  // Waits for an account id and runs again when it changes, so the config is fetched anew for
  // another account.
  useEffect(() => {
    if (currentAccountId) dispatch(fetchAccountConfig());
  }, [dispatch, currentAccountId]);

  // The values come straight from hooks, so this literal must be reached on each render and in
  // this order.
  const setting = {
    isTurkish: useTranslation().language === FIXED_TURKISH,
    units: useUnitsWithDecimals(),
    fuelOf: useVehicleFuelOf(),
    now: useNow(),
  };
  const config = getAlertsConfig(setting, useLogPages());
  const log = (
    <View style={styles.log}>
      <Widget config={config} />
    </View>
  );
  // Both branches use the same log element; the wrapper also gets the chosen filters.
  return isOrtexBuild ? (
    <NightDrivingWrapper selectedFilters={selectedFilters}>{log}</NightDrivingWrapper>
  ) : (
    log
  );
}

const styles = StyleSheet.create({ log: { flex: 1 } });
