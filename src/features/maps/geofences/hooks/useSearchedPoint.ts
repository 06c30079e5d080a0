import { isPlace } from '@/core/geo/toCoordinate';
import { useEditorValue } from './useEditorValue';

/** The typed coordinates, or the place that was found by its name. */
export function useSearchedPoint() {
  const { latlngValue } = useEditorValue('latlngInput');
  const searchedPlace = useEditorValue('searchedPlace');
  return [latlngValue, searchedPlace].find(isPlace) ?? undefined;
}
