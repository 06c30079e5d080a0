/*
 * Draws the circle that the current drawing values describe, in the theme's danger colour, or
 * nothing while they yield no circle.
 */
import { getShapeLook } from '@/features/geofences/getShapeLook';
import { useDrawingValues } from '@/features/geofences/hooks/useDrawingValues';
import { getCircle } from '@/features/geofences/shapes';
import { Circle } from '@/platform/map';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export function OverviewCircle() {
  const { colors } = useAppTheme();
  const circle = getCircle(useDrawingValues());
  return circle && <Circle {...circle} {...getShapeLook(colors.danger)} />;
}
