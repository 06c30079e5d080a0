import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useDrawingModes } from '@/features/maps/geofences/hooks/useDrawingModes';
import { useDrawingValues } from '@/features/maps/geofences/hooks/useDrawingValues';
import { RADIUS } from '@/features/maps/geofences/radiusStep';
import { isPolygonComplete } from '@/features/maps/geofences/shapes';
import { type DrawingMode, setCircleMapRadius } from '@/features/maps/geofences/state/newGeofence';
import { useTranslation } from '@/i18n';
import { AlertBox } from '@/ui/controls/AlertBox';
import { Button } from '@/ui/controls/Button';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { SHAPE_ICONS } from '../ShapeIcon';
import { useDrawGeofenceHelper } from './DrawGeofenceHelper';
import { RadiusSlider } from './RadiusSlider';
import { ShapeButton } from './ShapeButton';

const SHAPES: Record<DrawingMode, { label: string; hint: string }> = {
  polygon: { label: 'Polygon', hint: 'select_3_points' },
  circle: { label: 'Circle', hint: 'select_point_on_map' },
};

/** The panel under the map: which shape, how large, and what it still lacks. */
export function EditingActionsSlide() {
  const { t } = useTranslation();
  const styles = useStyles();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { fitToDrawing } = useDrawGeofenceHelper();
  const { mode, setMode } = useDrawingModes();
  const drawing = useDrawingValues();
  const hasCenter = mode === 'circle' && drawing.circleCenter !== null;
  const isReady = hasCenter || isPolygonComplete(drawing);

  // The map follows a circle as it grows; a polygon's next corner needs it to hold still.
  useEffect(() => {
    if (!hasCenter) return;
    if (drawing.circleMapRadius === null) dispatch(setCircleMapRadius(RADIUS.usual));
    else fitToDrawing(drawing);
  }, [dispatch, fitToDrawing, hasCenter, drawing]);

  return (
    <View style={styles.panel}>
      <View style={styles.shapes} role="radiogroup">
        {(['polygon', 'circle'] as const).map((shape) => (
          <ShapeButton
            key={shape}
            icon={SHAPE_ICONS[shape]}
            label={t(SHAPES[shape].label)}
            isSelected={mode === shape}
            onPress={() => setMode(shape)}
          />
        ))}
      </View>
      {hasCenter && <RadiusSlider radius={drawing.circleMapRadius} />}
      {!isReady && <AlertBox type="info" text={SHAPES[mode].hint} />}
      <Button
        mode="contained"
        disabled={!isReady}
        style={styles.apply}
        contentStyle={styles.applyContent}
        onPress={() => navigation.canGoBack() && navigation.goBack()}
      >
        {t('apply')}
      </Button>
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  panel: { flex: 1, justifyContent: 'space-between', padding: 12 },
  shapes: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.border,
  },
  apply: { alignSelf: 'center', width: '50%', borderRadius: 10 },
  applyContent: { height: 42 },
}));
