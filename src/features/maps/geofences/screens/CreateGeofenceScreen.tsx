import { useDispatch } from 'react-redux';
import { useBeforeRemove } from '@/core/navigation/useBeforeRemove';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { createGooglePlacesModule } from '@/features/services/places/module';
import { FormPage } from '@/ui/controls/FormPage';
import { useSave } from '@/ui/controls/useSave';
import { GeofenceOverviewMap } from '../components/form/GeofenceOverviewMap';
import { GeometryInfo } from '../components/form/GeometryInfo';
import { PlaceDetails } from '../components/form/PlaceDetails';
import { SubmitActions } from '../components/form/SubmitActions';
import { useGetEditDetails } from '../hooks/useGetEditDetails';
import { resetNewGeofenceState } from '../state/newGeofence';
import { saveGeofence } from '../workers/changes';

export function useClearDataOnExit(): void {
  const dispatch = useDispatch();
  useBeforeRemove(() => dispatch(resetNewGeofenceState()));
}

/** The place lookup serves the draw screen, which opens over this one. */
const createModules = () => [createGooglePlacesModule()];

/** The form that adds a geofence or changes one. */
export function CreateGeofenceScreen() {
  useClearDataOnExit();
  useGetEditDetails();
  const save = useSave(saveGeofence);
  return (
    <ModuleLoader modules={createModules}>
      <FormPage isSending={save.isSending} action={<SubmitActions {...save} />}>
        <PlaceDetails />
        <GeofenceOverviewMap />
        <GeometryInfo />
      </FormPage>
    </ModuleLoader>
  );
}
