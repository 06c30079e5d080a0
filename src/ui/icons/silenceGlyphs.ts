import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';

/**
 * An icon is a character of its font, which screen readers would read as part of a button's name. One that says
 * something by itself has a label and `aria-hidden={false}`.
 */
export function silenceGlyphs(): void {
  for (const Icon of [Ionicons, MaterialCommunityIcons]) {
    Icon.defaultProps = { ...Icon.defaultProps, 'aria-hidden': true };
  }
}
