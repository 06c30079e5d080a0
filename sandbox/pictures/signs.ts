import { box, disc, label, line, shape, svg } from './svg';

const LEVELS = { minor: '#ffc107', major: '#ff9800', critical: '#ec7165' };

/** An engine that gets too much fuel, or too little. */
const fuelTrim = (level: keyof typeof LEVELS, isRich: boolean) =>
  svg(
    48,
    48,
    shape('M24 4q15 18 15 27a15 15 0 0 1-30 0Q9 22 24 4Z', LEVELS[level]),
    line(isRich ? 'M24 38V22m-6 6 6-6 6 6' : 'M24 22v16m-6-6 6 6 6-6', '#fff', 4),
  );

const marker = (colour: string, letter: string) =>
  svg(
    40,
    52,
    shape('M20 50Q3 30 3 19a17 17 0 0 1 34 0q0 11-17 31Z', colour),
    label(14, 26, 18, '#fff', letter),
  );

const zoom = (...marks: string[]) => svg(160, 90, box(0, 0, 160, 90, '#eef2f7', 6), ...marks);
const bars = [20, 46, 72, 98, 124].map((x, index) => box(x, 70 - index * 11, 16, 10 + index * 11, '#9db4d3'));

export const signs = {
  // A bill under a clock: a renewal is being processed.
  'misc/Isolation_Mode.svg': svg(
    48,
    48,
    box(6, 3, 30, 39, '#bcdaf1', 4),
    line('M13 13h16M13 21h11M13 29h6', '#2185d0', 3),
    disc(35, 35, 12, '#2185d0'),
    line('M35 28v7l5 3', '#fff', 3),
  ),
  'misc/critical_lean.png': fuelTrim('critical', false),
  'misc/critical_rich.png': fuelTrim('critical', true),
  'misc/minor_lean.png': fuelTrim('minor', false),
  'misc/minor_rich.png': fuelTrim('minor', true),
  'icons/misc/Major_Lean.png': fuelTrim('major', false),
  'icons/misc/Major_Rich.png': fuelTrim('major', true),
  'misc/config-setting.png': svg(
    40,
    40,
    line('M20 4v32M4 20h32M9 9l22 22M31 9 9 31', '#1b3a6b', 7),
    disc(20, 20, 13, '#1b3a6b'),
    disc(20, 20, 6, '#fff'),
  ),
  'misc/drevant.png': svg(140, 40, box(0, 0, 140, 40, '#b8232f', 6), label(16, 28, 24, '#fff', 'drevant')),
  'misc/fuel-saving-mode.png': svg(
    140,
    40,
    disc(20, 20, 18, '#2ecc71'),
    line('M12 21l6 6 11-13', '#fff', 4),
    label(44, 26, 16, '#1e8449', 'fuel saver'),
  ),
  'images/markers/start-trip.svg': marker('#2ecc71', 'S'),
  'images/markers/end-trip.svg': marker('#ec7165', 'E'),
  'images/markers/parked-regeneration.svg': marker('#1b3a6b', 'P'),
  'images/charts/drag-zoom.gif': zoom(...bars, box(64, 12, 62, 70, '#1b3a6b33')),
  'images/charts/pinch-zoom.gif': zoom(...bars, line('M60 60 40 76m60-40 20-16', '#1b3a6b', 5)),
  'zelt/zelt-bg-resize.png': svg(
    400,
    800,
    box(0, 0, 400, 800, '#0b3d33'),
    shape('M0 560 160 420 280 520 400 440v360H0Z', '#0e8f6e'),
    shape('M150 800 195 500h10l45 300Z', '#dfe3e8'),
    disc(310, 160, 46, '#f5d58a'),
  ),
};
