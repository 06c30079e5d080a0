declare module 'svg2ttf' {
  export default function svg2ttf(
    svgFont: string,
    options: { version: string; ts: number; description?: string; copyright?: string; url?: string },
  ): { buffer: Uint8Array };
}
