import { box, disc, label, line, shape, svg } from './svg';

const [WIDTH, HEIGHT] = [480, 300];
const HORIZON = 130;

const SKINS = ['#c68642', '#8d5524', '#e0ac69', '#a86b3c', '#f1c27d'];
const SHIRTS = ['#2f6690', '#6a994e', '#9c6644', '#5e548e', '#bc4749', '#3d405b'];

const moved = (transform: string, ...shapes: string[]) =>
  `<g transform="${transform}">${shapes.join('')}</g>`;

/** Head and shoulders around the middle of the face. `looks`, from 0 to 1, chooses the colours. */
function person(looks: number, turn = 0, eyesOpen = true): string {
  const skin = SKINS[Math.floor(looks * 97) % SKINS.length] ?? '';
  const shirt = SHIRTS[Math.floor(looks * 31) % SHIRTS.length] ?? '';
  const eye = (x: number) => (eyesOpen ? disc(x, -2, 3.5, '#222') : line(`M${x - 4} -1h8`, '#222', 2));
  return [
    shape('M-95 170q0-108 95-108t95 108Z', shirt),
    box(-15, 30, 30, 44, skin, 12),
    moved(
      `rotate(${turn * 10} 0 45)`,
      disc(0, -10, 45, '#2b2118'),
      box(-38, -34, 76, 86, skin, 36),
      moved(
        `translate(${turn * 12} 0)`,
        eye(-15),
        eye(15),
        line('M-22-13h13m18 0h13', '#2b2118', 3),
        line('M-11 29q11 6 22 0', '#6b2f26', 3),
      ),
    ),
  ].join('');
}

/** A photo for a badge. */
export const portrait = (looks: number) =>
  svg(160, 160, box(0, 0, 160, 160, '#dfe7ee'), moved('translate(80 72)', person(looks)));

const caption = (camera: string, seconds: number) =>
  [
    box(0, 0, WIDTH, 26, '#0008'),
    disc(14, 13, 5, '#e63946'),
    label(26, 18, 14, '#fff', camera),
    label(WIDTH - 58, 18, 14, '#fff', `00:${String(Math.floor(seconds)).padStart(2, '0')}`),
  ].join('');

/** What the camera over the dashboard sees of the cab, some seconds into a clip. The driver looks away for a while. */
export function cabView(seconds: number, looks = 0.3): string {
  const turn = Math.max(0, Math.min(1, seconds - 3, 8 - seconds));
  const trees = [0, 1, 2].map((tree) => disc(((tree * 70 + seconds * 160) % 210) + 290, 150, 34, '#5a8f4e'));
  return svg(
    WIDTH,
    HEIGHT,
    box(0, 0, WIDTH, HEIGHT, '#bfe0f5'),
    ...trees,
    shape('M0 0h480v45H345l-8 115h143v140H0Z', '#3a3f47'),
    box(150, 70, 150, 240, '#23262b', 30),
    moved(
      `translate(225 ${128 + Math.sin(seconds * 5) * 1.5})`,
      person(looks, turn, seconds % 2.5 < 2.3),
      line('M-62 78 55 170', '#15171a', 13),
    ),
    moved(`rotate(${Math.sin(seconds) * 7} 225 335)`, line('M115 320a115 70 0 0 1 220 0', '#0e0f11', 18)),
    caption('CAB', seconds),
  );
}

/** What it sees of the road: a lorry ahead comes near and draws away again. */
export function roadView(seconds: number): string {
  // Things at these depths come out of the horizon, from 0 there to 1 at the windscreen.
  const depths = [0, 1, 2, 3, 4, 5]
    .map((place) => ((place / 6 + seconds * 0.35) % 1) ** 2.5)
    .sort((far, near) => far - near);
  const at = (depth: number, side: number) =>
    `translate(${240 + side * depth} ${HORIZON + depth * 170}) scale(${depth})`;
  const tree = `${box(-7, -70, 14, 70, '#6b4f35')}${disc(0, -110, 56, '#3f7d3a')}`;
  const nearness = 0.22 + 0.45 * Math.exp(-((seconds - 6) ** 2) / 7);
  const lights = seconds > 3.5 && seconds < 6.5 ? '#ff2d2d' : '#7a1f1f';
  return svg(
    WIDTH,
    HEIGHT,
    box(0, 0, WIDTH, HORIZON, '#bfe0f5'),
    shape('M0 130 70 88l70 30 80-42 100 44 70-26 90 36Z', '#93b1a7'),
    box(0, HORIZON, WIDTH, HEIGHT, '#a7b86c'),
    shape('M236 130h8l330 170H-94Z', '#55595f'),
    ...depths.flatMap((depth) => [
      ...[-130, 130].map((side) =>
        moved(at(depth, side), shape(`M-6 0h12l${side * -0.12} -20h-11Z`, '#f2f2f2')),
      ),
      ...[-430, 430].map((side) => moved(at(depth, side), tree)),
    ]),
    moved(
      at(nearness, 0),
      box(-78, -28, 36, 30, '#111', 5),
      box(42, -28, 36, 30, '#111', 5),
      box(-85, -200, 170, 176, '#e9a23b', 6),
      line('M0-192v150', '#b97a1f', 4),
      box(-78, -48, 26, 14, lights, 3),
      box(52, -48, 26, 14, lights, 3),
    ),
    shape('M0 300v-14q240-22 480 0v14Z', '#23262b'),
    caption('ROAD', seconds),
  );
}

export const cameraSigns = {
  'misc/no-videos.svg': svg(
    96,
    96,
    box(10, 27, 54, 42, '#c5ccd3', 8),
    shape('M67 44 86 32v32L67 52Z', '#c5ccd3'),
    line('M14 14 78 82', '#fff', 12),
    line('M14 14 78 82', '#8a949e', 5),
  ),
};
