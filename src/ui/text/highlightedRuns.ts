/** "A-z" takes in "^" and "_" too, which units such as "m/s^" need; "días" and "yıl" have letters beyond. */
const NUMBER_WITH_UNIT = /[0-9]+ ?[A-z\p{L}\p{M}/.]+/giu;

interface TextRun {
  text: string;
  /** Where it begins in the sentence. */
  start: number;
  isHighlighted: boolean;
}

/** Cuts a sentence into plain and highlighted runs; matches that touch or overlap are one run. */
export function highlightedRuns(sentence: string, extraPatterns: readonly string[] = []): TextRun[] {
  const marks = new Array<boolean>(sentence.length).fill(false);
  const patterns = extraPatterns.map((pattern) => new RegExp(pattern, 'gi'));
  for (const pattern of [NUMBER_WITH_UNIT, ...patterns]) {
    for (const match of sentence.matchAll(pattern)) {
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
