import createIconSetFromIcoMoon from '@expo/vector-icons/createIconSetFromIcoMoon';
import { memo } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { glyphMap } from './glyphMap';

export type GlyphName = (typeof glyphMap.icons)[number]['properties']['name'];

interface AppIconProps {
  name?: string;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

const Glyph = createIconSetFromIcoMoon(glyphMap, 'MarsolvIcons', require('@assets/fonts/MarsolvIcons.ttf'));
const GLYPH_NAMES = new Set<string>(glyphMap.icons.map(({ properties }) => properties.name));

/** A glyph of the app's own icon font; nothing for a name that the font lacks. */
export const AppIcon = memo(function AppIcon({ name, ...look }: AppIconProps) {
  return name && GLYPH_NAMES.has(name) ? <Glyph name={name} aria-hidden {...look} /> : null;
});
