import { highlightedRuns } from './highlightedRuns';

const marked = (sentence: string, patterns?: string[]) =>
  highlightedRuns(sentence, patterns)
    .map(({ text, isHighlighted }) => (isHighlighted ? `[${text}]` : text))
    .join('');

test.each([
  ['For 12 min at 56 km/h and traveled 3.2 km', [], 'For [12 min] at [56 km/h] and traveled [3.2 km]'],
  ['Durante 2 días, a lo largo de 1 año', [], 'Durante [2 días], a lo largo de [1 año]'],
  ['Down to 45%, by 10', [], 'Down to 45%, by 10'],
  ['FUEL fell by 20 L', ['fuel'], '[FUEL] fell by [20 L]'],
  ['', [], ''],
])('highlights in "%s"', (sentence, patterns, expected) => {
  expect(marked(sentence, patterns)).toBe(expected);
});
