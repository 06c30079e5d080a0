import { box, disc, line, shape, svg } from './svg';

const CAB = '#1b3a6b';
const GLASS = '#cfe3f7';
const BODY = '#f5a623';
const STEEL = '#8a94a3';
const TYRE = '#2b2f36';

const wheels = (...positions: number[]) =>
  positions.flatMap((x) => [disc(x, 100, 13, TYRE), disc(x, 100, 6, '#dfe3e8')]);
const cab = shape('M196 96V44q0-6 6-6h18q5 0 7 5l9 24v29Z', CAB) + shape('M206 64V46h12l7 18Z', GLASS);
const chassis = box(14, 88, 200, 8, STEEL);

const truck = (body: string, ...axles: number[]) =>
  svg(250, 120, chassis, body, cab, ...wheels(...axles, 214));

const cargo = truck(box(16, 26, 174, 62, BODY, 3), 48, 78);
const tipper = truck(shape('M14 40h176l-8 48H30Z', BODY), 52, 82);
const mixer = truck(
  shape('M24 70 60 30h70l52 26v14l-40 18H50Z', BODY) + line('M70 32l26 54M104 32l26 50', '#fff', 5),
  52,
  82,
);
const tractorTrailer = truck(box(4, 22, 168, 62, BODY, 3) + box(150, 84, 40, 6, CAB), 30, 58, 178);
const bus = svg(
  250,
  120,
  box(12, 28, 226, 68, CAB, 10),
  ...[24, 64, 104, 144, 184].map((x) => box(x, 40, 32, 24, GLASS, 3)),
  box(12, 72, 226, 6, BODY),
  ...wheels(58, 192),
);
const excavator = svg(
  250,
  120,
  box(50, 88, 130, 24, TYRE, 12),
  box(66, 48, 90, 36, BODY, 4),
  box(120, 22, 34, 40, CAB, 4) + box(126, 28, 22, 18, GLASS, 2),
  line('M156 64 196 20l34 44', BODY, 10),
  shape('M216 62h24l-6 26h-22Z', STEEL),
);
const loader = svg(
  250,
  120,
  box(40, 50, 120, 40, BODY, 6),
  box(84, 20, 44, 36, CAB, 4) + box(90, 26, 32, 18, GLASS, 2),
  line('M150 60 200 80', STEEL, 9),
  shape('M196 62h10v26h32v10h-42Z', STEEL),
  ...wheels(66, 146),
);

export const vehicles = {
  'vehicle-comparison/cargo.png': cargo,
  'vehicle-comparison/cement_mixer.png': mixer,
  'vehicle-comparison/quarrix.png': excavator,
  'vehicle-comparison/sillant.png': loader,
  'vehicle-comparison/tipper_truck.png': tipper,
  'vehicle-comparison/tractor_trailer.png': tractorTrailer,
  'vehicle-comparison/bus.png': bus,
  'vehicle-comparison/undefined_vehicle.png': truck(box(16, 26, 174, 62, STEEL, 3), 48, 78),
};
