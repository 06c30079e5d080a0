/** Makes texts alike that differ only in their numbers and ids. */
export const withoutFigures = (text: string) => text.replace(/[\da-f-]*\d[\da-f]*/g, '#');
