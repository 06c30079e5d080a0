/** "A-z" takes in "^" and "_" too, which units such as "m/s^" need. */
const NUMBER_WITH_UNIT = '[0-9]+ ?[a-zA-z/.]+';

interface TextRun {
  text: string;
  /** Where it begins in the sentence. */
  start: number;
  isHighlighted: boolean;
}

/** Cuts a sentence into plain and highlighted runs; matches that touch or overlap are one run. */
export function highlightedRuns(sentence: string, extraPatterns: readonly string[] = []): TextRun[] {
  const marks = new Array<boolean>(sentence.length).fill(false);
  for (const pattern of [NUMBER_WITH_UNIT, ...extraPatterns]) {
    for (const match of sentence.matchAll(new RegExp(pattern, 'gi'))) {
      marks.fill(true, match.index, match.index + match[0].length);
    }
  }
  const starts = marks.flatMap((mark, index) => (mark === marks[index - 1] ? [] : [index]));
  return starts.map((start, index) => ({
    text: sentence.slice(start, starts[index + 1]),
    start,
    isHighlighted: marks[start] === true,
  }));
}
