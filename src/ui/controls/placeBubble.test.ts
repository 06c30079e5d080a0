import { placeBubble } from './placeBubble';

const window = { width: 390, height: 800 };
const bubble = { width: 200, height: 60 };

test.each([
  ['under its anchor', { x: 180, y: 100 }, { left: 90, top: 127 }],
  ['over an anchor at the bottom', { x: 180, y: 740 }, { left: 90, top: 673 }],
  ['inside the left edge', { x: 0, y: 100 }, { left: 10, top: 127 }],
  ['inside the right edge', { x: 370, y: 100 }, { left: 180, top: 127 }],
])('a bubble stands %s', (_, at, expected) => {
  expect(placeBubble({ ...at, width: 20, height: 20 }, bubble, window).corner).toEqual(expected);
});
