import { Rect } from './Rect';

const square = new Rect(0, 0, 100, 100);

test.each([
  [square, true],
  [new Rect(0, 10, 100, 90), true],
  [new Rect(-1, 0, 100, 100), false],
  [new Rect(0, 0, 100, 101), false],
])('the edges belong to a rectangle: %j', (other, expected) => {
  expect(square.contains(other)).toBe(expected);
});

test('an inverted rectangle has a width too', () => {
  const inverted = new Rect(10, 0, 0, 5);
  expect(inverted.getWidth()).toBe(10);
  expect(inverted.getCenter()).toEqual({ x: 15, y: 2.5 });
});
