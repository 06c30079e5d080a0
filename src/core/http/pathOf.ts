/** A template tag for paths: each value is encoded, so that it stays one segment whatever it holds. */
export const pathOf = (texts: TemplateStringsArray, ...segments: (string | number)[]): string =>
  segments.reduce<string>(
    (path, segment, index) => `${path}${encodeURIComponent(segment)}${texts[index + 1]}`,
    texts[0] ?? '',
  );
