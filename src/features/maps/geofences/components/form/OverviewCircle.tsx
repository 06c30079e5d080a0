/*
 * Draws the circle of the current drawing on the overview map, and nothing while the drawing
 * yields none.
 */
import { getShapeLook } from '@/features/maps/geofences/getShapeLook';
import { useDrawingValues } from '@/features/maps/geofences/hooks/useDrawingValues';
import { getCircle } from '@/features/maps/geofences/shapes';
import { Circle } from '@/platform/map';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export function OverviewCircle() {
  const { colors } = useAppTheme();
  const circle = getCircle(useDrawingValues());
  // The circle's fields are spread as props, so their names must match Circle's.
  return circle && <Circle {...circle} {...getShapeLook(colors.danger)} />;
}
