// Builds the app's icon font and its glyph map: npx tsx scripts/buildIconFont/index.mts
import { writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import svg2ttf from 'svg2ttf';
import svgpath from 'svgpath';
import { GLYPHS } from './glyphs.mts';
import { readOutline } from './outline.mts';

const FAMILY = 'MarsolvIcons';
const EM = 1024;
/** Glyphs hang below the base line by this much, so that they sit centred beside text. */
const DESCENT = EM / 16;
const ASCENT = EM - DESCENT;

const root = resolve(import.meta.dirname, '../..');
const drawingOf = (name: string, outline?: string) =>
  resolve(root, outline ? `node_modules/@mdi/svg/svg/${outline}.svg` : `assets/icons/${name}.svg`);

const glyphs = Object.entries(GLYPHS)
  .map(([name, { code, outline }]) => ({ name, code, path: readOutline(drawingOf(name, outline)) }))
  .sort((one, other) => one.code - other.code);

const glyphElements = glyphs.map(({ name, code, path }) => {
  const upright = svgpath(path)
    .scale(EM / 24, -EM / 24)
    .translate(0, ASCENT)
    .round(0);
  return `<glyph glyph-name="${name.replaceAll(' ', '-')}" unicode="&#${code};" d="${upright}"/>`;
});

const svgFont = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="${FAMILY}" horiz-adv-x="${EM}">
<font-face font-family="${FAMILY}" units-per-em="${EM}" ascent="${ASCENT}" descent="${-DESCENT}"/>
<missing-glyph horiz-adv-x="${EM}"/>
${glyphElements.join('\n')}
</font></defs></svg>`;

// A fixed time stamp: the same drawings give the same file.
const { buffer } = svg2ttf(svgFont, { version: '3.2', ts: 0 });
writeFileSync(resolve(root, `assets/fonts/${FAMILY}.ttf`), buffer);

const icons = glyphs.map(({ name, code }) => `  { properties: { name: '${name}', code: ${code} } },`);
writeFileSync(
  resolve(root, 'src/ui/icons/glyphMap.ts'),
  `/** Written by scripts/buildIconFont, in the form that icon kits read. */
export const glyphMap = {
  IcoMoonType: 'selection',
  icons: [
${icons.map((icon) => `  ${icon}`).join('\n')}
  ],
} as const;
`,
);
console.log(`${glyphs.length} glyphs`);
