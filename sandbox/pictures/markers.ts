import { box, disc, line, shape, svg } from './svg';

const CAB = '#1b3a6b';
const GLASS = '#cfe3f7';
const STEEL = '#6b7684';
const TYRE = '#2b2f36';
const SHADE = '#00000030';
const SHINE = '#ffffff80';

const STATE_COLOURS = {
  moving: '#22b394',
  idling: '#ff9800',
  stopped: '#ee5a4b',
  offline: '#9aa0a6',
  charging: '#4caf4f',
};

const cab = (top = 3) =>
  box(8, top, 24, 18, CAB, 6) + box(11, top + 4, 18, 5, GLASS, 2) + box(4, top + 8, 32, 2.5, CAB, 1);
const wheels = (...tops: number[]) => tops.map((top) => box(3, top, 34, 12, TYRE, 3)).join('');
const ribs = (...tops: number[]) => tops.map((top) => line(`M10 ${top}h20`, SHADE, 1.5)).join('');
const cabin = (top: number) => box(11, top, 18, 18, CAB, 4) + box(13, top + 2, 14, 5, GLASS, 2);
/** The white rim that lifts a vehicle off any ground. */
const rim = (top: number, height: number) =>
  box(2, top, 36, height, SHADE, 9) + box(3.5, top + 1, 33, height - 2.5, '#fff', 8);

const lorry = (load: string) => rim(0, 80) + cab() + load;
const car = (paint: string, roof: string) =>
  rim(6, 68) + box(6, 9, 28, 61, paint, 8) + shape('M10 22h20l-2 9H12Z', CAB) + roof;
const machine = (paint: string, tool: string) =>
  wheels(26, 60) + box(8, 24, 24, 52, paint, 5) + tool + cabin(38);

/** Vehicles from above, heading north, in the colour of their state. */
const DRAWINGS: Record<string, (paint: string) => string> = {
  Truck: (paint) => lorry(box(6, 23, 28, 53, paint, 3) + ribs(36, 49, 62)),
  tipper_truck: (paint) => lorry(box(6, 20, 28, 56, paint, 3) + box(10, 28, 20, 44, SHADE, 3)),
  garbage_truck: (paint) => lorry(box(6, 23, 28, 42, paint, 6) + box(8, 63, 24, 13, STEEL, 3) + ribs(34, 52)),
  tractor_trailer: (paint) =>
    lorry(box(16, 20, 8, 8, TYRE) + box(6, 26, 28, 50, paint, 2) + line('M20 30v42', SHINE, 2)),
  RMC: (paint) =>
    lorry(
      box(9, 22, 22, 54, STEEL, 2) + box(6, 24, 28, 48, paint, 14) + line('M8 38l24 8M8 52l24 8', SHINE, 3),
    ),
  fire_engine: (paint) =>
    lorry(
      box(6, 23, 28, 53, paint, 3) +
        line('M15 16v56M25 16v56M15 28h10M15 40h10M15 52h10M15 64h10', '#fff', 2),
    ),
  yard_hauler: (paint) => rim(8, 64) + cab(11) + box(6, 31, 28, 37, paint, 3) + disc(20, 54, 7, TYRE),
  Bus: (paint) =>
    rim(0, 80) +
    box(6, 3, 28, 73, paint, 6) +
    box(9, 6, 22, 7, CAB, 3) +
    box(13, 22, 14, 16, SHINE, 2) +
    box(13, 50, 14, 12, SHINE, 2),
  Van: (paint) => car(paint, box(11, 35, 18, 30, SHINE, 3)),
  Pickup: (paint) => car(paint, box(10, 44, 20, 22, SHADE, 2)),
  hesk_dune: (paint) => car(paint, box(11, 34, 18, 12, SHINE, 3) + box(10, 50, 20, 16, SHADE, 2)),
  ostreva: (paint) => car(paint, box(11, 34, 18, 20, SHINE, 3) + shape('M12 58h16l2 7H10Z', CAB)),
  gundak: (paint) => car(paint, box(7, 36, 26, 33, SHADE, 2) + ribs(47, 58)),
  Loader: (paint) => machine(paint, line('M13 26V10M27 26V10', STEEL, 4) + box(2, 3, 36, 10, TYRE, 2)),
  yard_loader: (paint) => machine(paint, line('M13 26V4M27 26V4', TYRE, 4)),
  Grader: (paint) => machine(paint, box(16, 3, 8, 24, paint, 3) + line('M3 21l34-7', TYRE, 4)),
  Excavator: (paint) =>
    box(2, 32, 36, 44, TYRE, 4) +
    box(7, 36, 26, 36, paint, 6) +
    box(20, 8, 8, 36, paint, 2) +
    box(17, 2, 14, 10, TYRE, 2) +
    cabin(42),
};

const vehicleMarkers = Object.entries(DRAWINGS).flatMap(([name, draw]) =>
  Object.entries(STATE_COLOURS).flatMap(([state, paint]) =>
    (name === 'fire_engine' ? ['png', 'svg'] : ['png']).map((ending): [string, string] => [
      `vehicle-markers-minified/${name}-${state}.${ending}`,
      svg(40, 80, draw(paint)),
    ]),
  ),
);

const HIGHWAY = 'M-4 92C40 84 62 40 124 30';
const thumbnail = (land: string, green: string, water: string, street: string, ...roads: string[]) =>
  svg(
    120,
    120,
    box(0, 0, 120, 120, land),
    shape('M0 0h52L40 40 0 52Z', green),
    shape('M120 70C96 74 84 96 82 120h38Z', water),
    line('M58 0 36 120M0 58l120 6M92 0l-8 64', street, 5),
    ...roads,
  );
const plain = (...roads: string[]) => thumbnail('#ebe8e1', '#c9e6bf', '#a5d3e6', '#fff', ...roads);

export const markers: Record<string, string> = {
  ...Object.fromEntries(vehicleMarkers),
  'misc/rudvalen_pin.png': svg(
    40,
    40,
    disc(20, 20, 20, '#fff'),
    disc(20, 20, 17, '#c8202f'),
    line('M15 29V12h7a5 5 0 0 1 0 10h-7m7 0 5 7', '#fff', 3),
  ),
  'misc/default.png': plain(line(HIGHWAY, '#e0a23c', 12), line(HIGHWAY, '#ffd27a', 9)),
  'misc/satellite.png': thumbnail('#7c764e', '#344a2a', '#1b4258', '#99958d', line(HIGHWAY, '#c9c2b0', 9)),
  'misc/traffic.png': plain(
    line(HIGHWAY, '#2fa84f', 10),
    line('M58 0 47 60', '#d0342c', 7),
    line('M47 60 36 120', '#f5a623', 7),
  ),
};
