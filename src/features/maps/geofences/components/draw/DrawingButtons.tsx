import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { regionAround } from '@/core/geo/regions';
import { ButtonRow } from '@/features/maps/baseMap/components/ButtonRow';
import { RecenterButton } from '@/features/maps/baseMap/components/RecenterButton';
import { useDrawingValues } from '@/features/maps/geofences/hooks/useDrawingValues';
import { useSearchedPoint } from '@/features/maps/geofences/hooks/useSearchedPoint';
import { getDrawingBounds, SEARCH_SPAN } from '@/features/maps/geofences/shapes';
import { clearAllDrawings } from '@/features/maps/geofences/state/newGeofence';
import { useTranslation } from '@/i18n';
import { MapAction } from '@/ui/map/MapAction';
import { useDrawGeofenceHelper } from './DrawGeofenceHelper';

function ClearDrawingsAction() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  return (
    <MapAction
      icon="eraser"
      size={20}
      label={t('clear all')}
      accessibilityLabel={t('clear all')}
      containerStyle={styles.clear}
      btnContainer={styles.clearContent}
      onPress={() => dispatch(clearAllDrawings())}
    />
  );
}

/** The way back to what was drawn or searched for, and the way to begin again. */
export function DrawingButtons() {
  const { mapRef, fitToDrawing } = useDrawGeofenceHelper();
  const drawing = useDrawingValues();
  const searched = useSearchedPoint();
  const hasShape = getDrawingBounds(drawing).length > 0;

  // The screen opens on a shape from before, and at once: a tap into a flying map would put a corner miles away.
  const showShape = useEffectEvent(() => fitToDrawing(drawing, false));
  useEffect(() => showShape(), []);

  const recenter = () => {
    if (hasShape) fitToDrawing(drawing);
    else if (searched) mapRef.current?.animateToRegion(regionAround(searched, SEARCH_SPAN));
  };
  return (
    <ButtonRow bottom={0}>
      {(hasShape || searched) && <RecenterButton onPress={recenter} />}
      {(hasShape || drawing.circleCenter) && <ClearDrawingsAction />}
    </ButtonRow>
  );
}

const styles = StyleSheet.create({ clear: { marginLeft: 'auto' }, clearContent: { paddingLeft: 12 } });
