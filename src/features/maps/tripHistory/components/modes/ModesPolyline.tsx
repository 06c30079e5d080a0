import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useGetMultiModeData } from '@/features/maps/tripHistory/hooks/useGetMultiModeData';
import { Marker, Polyline } from '@/platform/map';

/** The track in one colour for each driving mode, with a dot at each switch. */
export function ModesPolyline() {
  const { markers, polylines } = useGetMultiModeData();
  return (
    <>
      {markers.map(({ id, description, latitude, longitude }) => (
        <Marker key={id} coordinate={{ latitude, longitude }} title={description} testID="mode-switch">
          <MaterialCommunityIcons name="circle-slice-8" size={5} />
        </Marker>
      ))}
      {polylines.map(({ id, pathChunk, color }) => (
        <Polyline key={id} coordinates={pathChunk} strokeColor={color} strokeWidth={4} />
      ))}
    </>
  );
}
