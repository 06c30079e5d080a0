/*
 * Offers a popover menu behind a three-dot icon, with an export of the geofences and a way to the
 * notification preferences. The export and its loading state come from useGeofenceExport, while
 * the popover hands its content a function that closes it.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet } from 'react-native';
import { navigate } from '@/core/navigation/navigation';
import { useGeofenceExport } from '@/features/maps/geofences/hooks/useGeofenceExport';
import { useTranslation } from '@/i18n';
import { MenuItem } from '@/ui/controls/MenuItem';
import { Popover } from '@/ui/controls/Popover';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** The menu in the list's header. */
export function GeofenceExport() {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  // The loading state goes to the Export item, whose handler doesn't call close, so progress can
  // show in the open menu.
  const { onGeofenceExport, loading } = useGeofenceExport();
  return (
    <Popover
      label={t('Geofence options')}
      color={colors.background}
      style={styles.menu}
      anchor={
        <MaterialCommunityIcons name="dots-vertical" size={25} color={colors.text} style={styles.dots} />
      }
    >
      {(close) => (
        <>
          <MenuItem icon="export" title="Export" loading={loading} onPress={() => void onGeofenceExport()} />
          <MenuItem
            icon="cog-outline"
            title="notification preferences"
            onPress={() => {
              // Closed before navigating, so that the menu isn't left open over the list on
              // return.
              close();
              navigate('GeofenceSettingView');
            }}
          />
        </>
      )}
    </Popover>
  );
}

const styles = StyleSheet.create({ dots: { padding: 10 }, menu: { minWidth: 160, paddingHorizontal: 0 } });
