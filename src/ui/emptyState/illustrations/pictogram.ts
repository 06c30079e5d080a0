import type { ComponentProps } from 'react';
import type Svg from 'react-native-svg';

/** Everything goes onto the drawing canvas; a pictogram has no size of its own. */
export type PictogramProps = ComponentProps<typeof Svg>;

/** The shades of all pictograms. */
export const GREYS = { pale: '#ECEFF2', light: '#CFD5DC', middle: '#AEB7C1', dark: '#7F8A96' };
