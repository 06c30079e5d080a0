import { useState } from 'react';
import { showSnackbar } from '@/ui/controls/snackbar';
import { exportGeofences } from '../api/exportGeofences';

export function useGeofenceExport() {
  const [loading, setLoading] = useState(false);
  const onGeofenceExport = async () => {
    setLoading(true);
    await exportGeofences().catch(() => showSnackbar('Failed to export geofence list', { color: 'danger' }));
    setLoading(false);
  };
  return { onGeofenceExport, loading };
}
