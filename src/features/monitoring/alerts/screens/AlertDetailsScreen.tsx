/*
 * Shows one alert from the params of its route. The opened alert's record decides the title,
 * whether video data is fetched and whether the details sit inside the camera tabs. All of this
 * runs beneath a ModuleLoader, which is given the alert, fuel and driver modules that the hooks
 * and components work with.
 */
import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { useIsVideoTelematicsEnabled } from '@/core/store/selectors';
import { createDriverModule } from '@/features/data/drivers/module';
import { createFuelModule } from '@/features/monitoring/fuel/module';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { AlertHeader } from '../components/details/AlertHeader';
import { CameraTabs } from '../components/details/CameraTabs';
import { DetailsComponents } from '../components/details/DetailsComponents';
import { typeOf } from '../details/alertRecord';
import { useGetVTAlertsDataHook } from '../hooks/useGetVTAlertsDataHook';
import { useOpenedAlert } from '../hooks/useOpenedAlert';
import { createAlertModule } from '../module';
import { returnIsVTAlert } from '../returnIsVTAlert';
import type { AlertDetailsParams } from '../types';

/**
 * Kept outside the component so that the loader gets the same function on each render.
 */
const createModules = () => [createAlertModule(), createFuelModule(), createDriverModule()];

function AlertDetails({ params }: { params: AlertDetailsParams }) {
  const alert = useOpenedAlert(params);
  const { record } = alert;
  // Goes by alert_type alone, while the title below can fall back on the subtype of the params.
  const isCameraAlert = returnIsVTAlert(record.alert_type);
  const { isVideoTelematicsEnabled } = useIsVideoTelematicsEnabled();
  // Hooks can't be called conditionally, so an empty record is passed when there is no video to
  // look for.
  useGetVTAlertsDataHook(isVideoTelematicsEnabled && isCameraAlert ? record : {});

  // Placed either inside the tabs or on its own. If the record's type changes that choice, React
  // mounts the details anew.
  const details = (
    <DetailsComponents alert={alert} isAlert={params.isAlert} isException={params.isException} />
  );
  return (
    <>
      <AlertHeader
        alertType={typeOf(record) || params.subtype || ''}
        geofenceMotion={record.action || record.motion}
      />
      {isCameraAlert ? <CameraTabs alert={alert}>{details}</CameraTabs> : details}
    </>
  );
}

/** One alert, wherever it was opened from. Under another screen it holds neither a map nor players. */
export function AlertDetailsScreen() {
  const styles = useStyles();
  const { params } = useRoute<RouteProp<RouteParamList, 'AlertDetailsScreen'>>();
  // Losing focus unmounts everything inside the outer view, so state held in those components is
  // gone and their hooks start afresh on return.
  const isFocused = useIsFocused();
  return (
    <View style={styles.screen}>
      {isFocused && (
        <ModuleLoader modules={createModules}>
          <AlertDetails params={params ?? {}} />
        </ModuleLoader>
      )}
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({ screen: { flex: 1, backgroundColor: colors.white } }));
