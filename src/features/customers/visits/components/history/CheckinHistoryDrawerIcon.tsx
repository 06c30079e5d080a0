import Svg, { Circle, Path } from 'react-native-svg';
import type { RouteIcon } from '@/core/navigation/routeRows';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** A written page with a clock over its corner. It keeps its colour when its item is the focused one. */
export const CheckinHistoryDrawerIcon: RouteIcon = ({ size }) => {
  const { colors } = useAppTheme();
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 1024 1024"
      fill="none"
      stroke={colors.lightBlack}
      strokeWidth={64}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      <Path d="M440 912H160V112h624v310M300 300h344M300 460h220M300 620h100" />
      <Circle cx={712} cy={724} r={196} />
      <Path d="M712 630v104h84" />
    </Svg>
  );
};
