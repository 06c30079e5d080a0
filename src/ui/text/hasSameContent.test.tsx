import { createElement } from 'react';
import { hasSameContent } from './hasSameContent';

const onPress = () => {};
const withCircle = () => {
  const element = createElement('a', { style: [{ color: 'red' }] });
  return Object.assign({ ...element }, { _owner: element });
};

test.each([
  [
    'styles built anew',
    { style: [{ margin: 1 }, null], onPress },
    { style: [{ margin: 1 }, null], onPress },
    true,
  ],
  ['elements that lead back to themselves', { children: withCircle() }, { children: withCircle() }, true],
  [
    'another text inside',
    { children: createElement('a', {}, 'x') },
    { children: createElement('a', {}, 'y') },
    false,
  ],
  ['another property of the same number', { a: undefined }, { b: undefined }, false],
  ['another function', { onPress }, { onPress: () => {} }, false],
  ['dates, whose content is not in their fields', { at: new Date(1) }, { at: new Date(2) }, false],
])('%s', (_, one, other, expected) => {
  expect(hasSameContent(one, other)).toBe(expected);
});
