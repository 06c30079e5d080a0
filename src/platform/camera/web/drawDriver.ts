/*
 * Paints the driver and works out the box of their face from the same head, so that the picture
 * and the reported face agree. The context is moved and scaled to that box first, which lets the
 * person be drawn in fixed units around the middle of the face.
 */
import type { Box, DriverHead } from '../types';

export const PICTURE = { width: 540, height: 960 };

const COLOURS = {
  wall: '#dfe7ee',
  skirting: '#c5d0da',
  shirt: '#2f6690',
  skin: '#c68642',
  shade: '#ad7034',
  hair: '#2b2118',
  lips: '#6b2f26',
};

/** The face is drawn in a box of this side, around its middle. */
const SIDE = 100;

/**
 * The side depends on the picture's width alone, so the box is square. At rest it is 0.45 × 540 =
 * 243 pixels, with its corner at x 148.5 and y 358.5.
 */
export function faceBoxOf({ x, y, size }: DriverHead): Box {
  const side = size * PICTURE.width;
  return { x: x * PICTURE.width - side / 2, y: y * PICTURE.height - side / 2, width: side, height: side };
}

function drawPerson(context: CanvasRenderingContext2D, { yaw, pitch, areEyesOpen }: DriverHead) {
  const fill = (colour: string, path: string) => {
    context.fillStyle = colour;
    context.fill(new Path2D(path));
  };
  const stroke = (colour: string, width: number, path: string) => {
    Object.assign(context, { strokeStyle: colour, lineWidth: width, lineCap: 'round', lineJoin: 'round' });
    context.stroke(new Path2D(path));
  };
  // Two half ellipses, from the leftmost point to the rightmost and back; across and down are
  // radii.
  const oval = (colour: string, x: number, y: number, across: number, down: number) =>
    fill(
      colour,
      `M${x - across} ${y}a${across} ${down} 0 1 0 ${2 * across} 0a${across} ${down} 0 1 0 ${-2 * across} 0`,
    );

  const turn = (yaw * Math.PI) / 180;
  const aside = Math.sin(turn);
  // Painted from back to front, as later shapes cover earlier ones.
  fill(COLOURS.shirt, 'M-105 600V150q0-82 105-82t105 82v450Z');
  fill(COLOURS.shade, 'M-16 30h32v42q-16 18-32 0Z');
  oval(COLOURS.hair, aside * -6, -14, 45, 45);
  for (const side of [-1, 1]) oval(COLOURS.shade, side * 40 - aside * 14, 4, 6, 11);
  oval(COLOURS.skin, aside * 4, 4, 39, 48);
  oval(COLOURS.hair, aside * 8, -38, 33, 15);

  // The features lie on the front of the head, so they wander and close up as it turns.
  context.translate(aside * 36, -Math.sin((pitch * Math.PI) / 180) * 40);
  // Narrowed after the shift, which therefore keeps its full length. At a yaw of 20 degrees the
  // features move by about 12 units and keep 94% of their width.
  context.scale(Math.cos(turn), 1);
  for (const x of [-15, 15]) {
    stroke(COLOURS.hair, 2.5, `M${x - 8}-12q8-4 16 0`);
    if (areEyesOpen) {
      oval('#fff', x, -2, 7, 4.5);
      oval(COLOURS.hair, x + aside * 4, -2, 3.2, 3.2);
    } else {
      stroke(COLOURS.hair, 1.8, `M${x - 7}-2q7 5 14 0`);
    }
  }
  // The tip leans towards the side that the head turns to, and the line ends on the other.
  stroke(COLOURS.shade, 2.5, `M0 1l${aside * 16 - 1} 15L${aside > 0 ? -3 : 3} 19`);
  stroke(COLOURS.lips, 3, 'M-11 30q11 7 22 0');
}

/** What the camera sees: a wall, and the driver before it. */
export function drawDriver(context: CanvasRenderingContext2D, head: DriverHead): void {
  const { width, height } = PICTURE;
  context.fillStyle = COLOURS.wall;
  // Covers the whole canvas, so nothing of the previous frame remains.
  context.fillRect(0, 0, width, height);
  context.fillStyle = COLOURS.skirting;
  context.fillRect(0, height * 0.8, width, height * 0.2);
  if (!head.isInView) return;

  // Pixels for each unit of the drawing: 243 / 100 = 2.43 at rest.
  const scale = faceBoxOf(head).width / SIDE;
  // The person's features move and scale the context further. Without the restore these changes
  // would add up from frame to frame.
  context.save();
  context.translate(head.x * width, head.y * height);
  context.scale(scale, scale);
  drawPerson(context, head);
  context.restore();
}
