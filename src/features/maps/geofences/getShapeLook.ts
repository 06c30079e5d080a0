/*
 * Derives a shape's outline and its mostly transparent fill from one colour.
 */
import { hexToRgbA } from '@/ui/theme/hexToRgbA';

export const getShapeLook = (color: string) => ({
  strokeWidth: 2,
  strokeColor: color,
  fillColor: hexToRgbA(color, 0.2),
});
