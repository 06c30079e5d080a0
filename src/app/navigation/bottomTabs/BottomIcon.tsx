import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';

/** A glyph by its name and the icon font that has it. */
export type TabGlyph =
  | { icontype: 'ionicons'; icon: ComponentProps<typeof Ionicons>['name'] }
  | { icontype: 'materialCommunityIcons'; icon: ComponentProps<typeof MaterialCommunityIcons>['name'] }
  | { icontype: 'marsolvicon'; icon: GlyphName };

interface Props {
  glyph: TabGlyph;
  size: number;
  color: string;
}

export function BottomIcon({ glyph, size, color }: Props) {
  if (glyph.icontype === 'ionicons') return <Ionicons name={glyph.icon} size={size} color={color} />;
  if (glyph.icontype === 'marsolvicon') return <AppIcon name={glyph.icon} size={size} color={color} />;
  return <MaterialCommunityIcons name={glyph.icon} size={size} color={color} />;
}
