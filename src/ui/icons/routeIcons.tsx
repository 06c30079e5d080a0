import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { RouteIcon } from '@/core/navigation/routeRows';
import { AppIcon, type GlyphName } from './AppIcon';

/* One glyph of a font as a component, for the rows of routes. */

export const ionicon =
  (name: keyof typeof Ionicons.glyphMap): RouteIcon =>
  (props) => <Ionicons name={name} {...props} />;

export const materialIcon =
  (name: keyof typeof MaterialCommunityIcons.glyphMap): RouteIcon =>
  (props) => <MaterialCommunityIcons name={name} {...props} />;

export const appIcon =
  (name: GlyphName): RouteIcon =>
  (props) => <AppIcon name={name} {...props} />;
