/*
 * Lists the current drawing's type and measurements as selectable text, or a hint while there is
 * no shape. The describe function turns the drawing into rows, and the component translates their
 * labels and renders them.
 */
import { StyleSheet, View } from 'react-native';
import { useDrawingValues } from '@/features/maps/geofences/hooks/useDrawingValues';
import { getCircle, getDistinctPoints, LEAST_CORNERS } from '@/features/maps/geofences/shapes';
import type { Drawing } from '@/features/maps/geofences/state/newGeofence';
import { useTranslation } from '@/i18n';
import type { Translate } from '@/i18n/createI18n';
import { Typography } from '@/ui/text/Typography';
import { withOneCapital } from '@/ui/text/textCase';

const TYPE = 'create_geofence.geometry_info.shape_type';

/**
 * An empty list means that there is no shape to describe, which brings up the hint. Labels are
 * translation keys and also serve as React keys, so they must differ within one result.
 */
function describe(drawing: Drawing, t: Translate): [label: string, value: string][] {
  const circle = getCircle(drawing);
  if (circle) {
    return [
      [TYPE, withOneCapital(t('Circle'))],
      ['circle center', `[${circle.center.latitude}, ${circle.center.longitude}]`],
      ['radius', `${circle.radius} ${t('meters')}`],
    ];
  }
  const corners = getDistinctPoints(drawing.polygonPoints);
  // In circle mode without a circle, corners left from a polygon must not be shown as the shape.
  if (drawing.mode === 'circle' || corners.length < LEAST_CORNERS) return [];
  // Rounded to five decimals, about a metre: 12.9715987 becomes 12.97160. The circle's centre
  // above is printed unrounded.
  const pairs = corners.map(({ latitude, longitude }) => `[${latitude.toFixed(5)}, ${longitude.toFixed(5)}]`);
  return [
    [TYPE, withOneCapital(t('Polygon'))],
    ['coordinates', `[${pairs.join(',')}]`],
  ];
}

/** The shape in figures. */
export function GeometryInfo() {
  const { t } = useTranslation();
  const lines = describe(useDrawingValues(), t);
  return (
    <View style={styles.section} testID="geometry-info">
      <Typography translatable capitalize semiBold size={16}>
        Details
      </Typography>
      {lines.length === 0 && (
        <Typography translate color="muted_text">
          after marking geofence, details will show up here
        </Typography>
      )}
      {lines.map(([label, value]) => (
        <Typography key={label} selectable color="muted_text">
          {`${withOneCapital(t(label))}: `}
          <Typography color="text">{value}</Typography>
        </Typography>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 4 } });
