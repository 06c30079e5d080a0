import { box, label, line, shape, svg } from './svg';

const NAVY = '#1b3a6b';
const AMBER = '#f5a623';
const RED = '#b8232f';
const GREEN = '#0e8f6e';

const HEXAGON = 'M30 4 53 17v26L30 56 7 43V17Z';

const hexagon = (fill: string, mark: string) => [shape(HEXAGON, fill), line(mark, '#fff', 5)];
const M = 'M18 40V22l12 12 12-12v18';
const MARSOLV_MARK = hexagon(NAVY, M);
const ORTEX_MARK = hexagon(RED, 'M30 19a11 11 0 1 0 .1 0');
const ZELT_MARK = hexagon(GREEN, 'M19 20h22L19 40h22');

const wordmark = (mark: string[], fill: string, name: string) =>
  svg(240, 60, ...mark, label(66, 42, 36, fill, name));

export const logos = {
  'logos/marsolv.png': wordmark(MARSOLV_MARK, NAVY, 'marsolv'),
  'logos/marsolv-hexagon.png': svg(60, 60, ...hexagon(AMBER, M)),
  'logos/marsolv-trademark.png': svg(
    240,
    60,
    // Shown on dark and on white ground.
    ...hexagon(AMBER, M),
    label(66, 42, 36, AMBER, 'marsolv'),
    label(216, 18, 12, AMBER, 'TM'),
  ),
  'logos/ortex-hexagon.png': svg(60, 60, ...ORTEX_MARK),
  'logo/drevant.png': svg(120, 60, box(0, 8, 120, 44, RED, 8), label(12, 39, 25, '#fff', 'drevant')),
  'logo/rudvalen_drevant.png': wordmark(ORTEX_MARK, RED, 'drevant'),
  'logos/zelt.png': wordmark(ZELT_MARK, GREEN, 'zelt'),
  'logos/zelt-brand.png': svg(140, 60, box(0, 0, 140, 60, GREEN, 8), label(28, 42, 36, '#fff', 'zelt')),
};
