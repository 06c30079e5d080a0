import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export const SHAPE_ICONS = { circle: 'circle-outline', polygon: 'pentagon-outline' } as const;

export function ShapeIcon({ radius }: { radius?: number }) {
  const { colors } = useAppTheme();
  return (
    <MaterialCommunityIcons
      name={SHAPE_ICONS[radius ? 'circle' : 'polygon']}
      size={30}
      color={colors.primary}
    />
  );
}
