import Svg, { Path } from 'react-native-svg';
import { SOC_CHARGE_COLORS } from '@/ui/theme/colors';

const { FAST_CHARGE, SLOW_CHARGE, LIGHTEST_GRAY } = SOC_CHARGE_COLORS;

/** Clockwise from the top, and 100 long: a dash's length is a percentage. */
const CIRCLE = 'M20 4.0845a15.9155 15.9155 0 0 1 0 31.831a15.9155 15.9155 0 0 1 0-31.831';
const BOX = { width: 100, height: 100, viewBox: '0 0 40 40' };
/** The share of the circle that a gauge takes. */
const GAUGE = 0.75;

function Arc({ percent, color, turn = 0 }: { percent: number; color: string; turn?: number }) {
  // At 0 percent, the arc's round ends would still draw a dot.
  if (percent <= 0) return null;
  return (
    <Path
      d={CIRCLE}
      transform={`rotate(${turn} 20 20)`}
      fill="none"
      stroke={color}
      strokeWidth={3.5}
      strokeLinecap="round"
      strokeDasharray={[percent, 100]}
    />
  );
}

/** A gauge that is open at the bottom. */
export function ChargeIndicator({ fillColor, chargePercent }: { fillColor: string; chargePercent: number }) {
  return (
    <Svg {...BOX}>
      <Arc percent={100 * GAUGE} color={LIGHTEST_GRAY} turn={225} />
      <Arc percent={Math.min(chargePercent, 100) * GAUGE} color={fillColor} turn={225} />
    </Svg>
  );
}

/** The slow share from the top, the fast one for the rest; grey while there were no sessions. */
export function FastChargeSVG({ chargePercent }: { chargePercent: number | undefined }) {
  return (
    <Svg {...BOX}>
      <Arc percent={100} color={chargePercent === undefined ? LIGHTEST_GRAY : FAST_CHARGE} />
      <Arc percent={100 - (chargePercent ?? 100)} color={SLOW_CHARGE} />
    </Svg>
  );
}
