import { isOrtexBuild } from '@/core/env/variants';
import { shieldFromSecondTap } from '@/ui/controls/secondTap';

interface NavigatorState {
  type?: string;
  index?: number;
  routes: readonly { key?: string; state?: NavigatorState }[];
}

/** Their bar stands still while somebody presses from one screen to the next. */
const WITH_BAR: readonly unknown[] = isOrtexBuild ? ['tab', 'drawer'] : ['tab'];

/** Names what covers the window, apart from what a bar leads to. */
function findScreen({ type, index = 0, routes }: NavigatorState): string {
  const route = routes[index];
  return `${WITH_BAR.includes(type) ? '' : route?.key}/${route?.state ? findScreen(route.state) : ''}`;
}

let shown = '';

/** Shields a screen that has just come, or come back, from the second tap of the press that led to it. */
export function shieldNewScreen(state: NavigatorState | undefined): void {
  const screen = state ? findScreen(state) : '';
  if (screen !== shown) shieldFromSecondTap();
  shown = screen;
}
