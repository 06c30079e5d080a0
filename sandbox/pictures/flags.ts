import { box, disc, line, shape, svg } from './svg';

const WIDTH = 160;
const HEIGHT = 107;

const bands = (...colours: string[]) =>
  colours.map((colour, index) =>
    box(0, (index * HEIGHT) / colours.length, WIDTH, HEIGHT / colours.length, colour),
  );

const star = (x: number, y: number, radius: number, fill: string) => {
  const points = Array.from({ length: 10 }, (_, index) => {
    const distance = index % 2 ? radius * 0.4 : radius;
    const angle = (index * Math.PI) / 5;
    return `${(x + distance * Math.sin(angle)).toFixed(1)} ${(y - distance * Math.cos(angle)).toFixed(1)}`;
  });
  return shape(`M${points.join('L')}Z`, fill);
};

const ring = (count: number, radius: number) =>
  Array.from({ length: count }, (_, index) => {
    const angle = (index * 2 * Math.PI) / count;
    return star(80 + radius * Math.sin(angle), 53.5 - radius * Math.cos(angle), 6, '#ffcc00');
  });

const spokes = Array.from({ length: 12 }, (_, index) => {
  const angle = (index * Math.PI) / 12;
  const [x, y] = [14 * Math.cos(angle), 14 * Math.sin(angle)];
  return line(`M${80 - x} ${53.5 - y}L${80 + x} ${53.5 + y}`, '#000080', 1);
});

const stripes = Array.from({ length: 13 }, (_, index) => (index % 2 ? '#fff' : '#b22234'));
const canton = Array.from({ length: 20 }, (_, index) =>
  star(8 + (index % 5) * 12, 8 + Math.floor(index / 5) * 14, 4, '#fff'),
);

const flag = (...shapes: string[]) => svg(WIDTH, HEIGHT, ...shapes);

export const flags = {
  'flags/w160/in.png': flag(
    ...bands('#ff9933', '#fff', '#138808'),
    disc(80, 53.5, 15, '#000080'),
    disc(80, 53.5, 13, '#fff'),
    ...spokes,
  ),
  'flags/w160/us.png': flag(...bands(...stripes), box(0, 0, 64, 57.6, '#3c3b6e'), ...canton),
  'flags/w160/eu.png': flag(...bands('#003399'), ...ring(12, 34)),
  'flags/w160/ca.png': flag(
    ...bands('#fff'),
    box(0, 0, 40, HEIGHT, '#d52b1e'),
    box(120, 0, 40, HEIGHT, '#d52b1e'),
    shape(
      'M80 20l7 13 8-4-4 20 10-10 2 6 11-2-4 11 5 3-19 15 2 7-17-3 1 17h-4l1-17-17 3 2-7-19-15 5-3-4-11 11 2 2-6 10 10-4-20 8 4Z',
      '#d52b1e',
    ),
  ),
  'flags/w160/ar.png': flag(...bands('#74acdf', '#fff', '#74acdf'), disc(80, 53.5, 10, '#f6b40e')),
  'flags/w160/tr.png': flag(
    ...bands('#e30a17'),
    disc(62, 53.5, 26, '#fff'),
    disc(69, 53.5, 21, '#e30a17'),
    star(98, 53.5, 13, '#fff'),
  ),
};
