/** "#2185D0" at 0.15 is "rgba(33,133,208,0.15)"; only "#" colours of three or six digits can be tinted. */
export function hexToRgbA(hex: string, alpha: number): string {
  if (!/^#([\da-f]{3}|[\da-f]{6})$/i.test(hex) || !(alpha >= 0 && alpha <= 1)) throw new Error('Bad Hex');
  const digits = hex.length === 4 ? hex.replace(/[^#]/g, '$&$&') : hex;
  const channels = [1, 3, 5].map((start) => Number.parseInt(digits.slice(start, start + 2), 16));
  return `rgba(${[...channels, alpha].join(',')})`;
}
