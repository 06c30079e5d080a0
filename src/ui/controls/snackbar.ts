import type { ColorRole } from '@/ui/theme/appTheme';

const DURATIONS = { short: 2500, long: 4500 };

interface SnackbarOptions {
  /** Background: a colour of the theme by name, or a "#" colour. */
  color?: ColorRole | `#${string}`;
  /** As a name or in milliseconds. */
  duration?: keyof typeof DURATIONS | number;
}

interface Notice {
  id: number;
  text: string;
  color: ColorRole | `#${string}`;
}

/** What is shown now. One notice at a time: a new one takes the place of the one before. */
let current: Notice | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
/** The hosts on the screen, the topmost last. Only that one draws, so no open modal hides the notice. */
const hosts: object[] = [];
const listeners = new Set<() => void>();

function announce() {
  for (const listener of listeners) listener();
}

function replaceNotice(notice: Notice | undefined) {
  clearTimeout(timer);
  current = notice;
  announce();
}

/** Shows a short notice at the bottom of the screen, above everything. The text is shown as given. */
export function showSnackbar(
  text: string,
  { color = 'lightBlack', duration = 'short' }: SnackbarOptions = {},
): void {
  replaceNotice({ id: (current?.id ?? 0) + 1, text, color });
  const delay = typeof duration === 'number' ? duration : DURATIONS[duration];
  timer = setTimeout(() => replaceNotice(undefined), delay);
}

export const snackbarHosts = {
  add(host: object) {
    hosts.push(host);
    announce();
    return () => {
      hosts.splice(hosts.indexOf(host), 1);
      announce();
    };
  },
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  noticeFor: (host: object) => (hosts.at(-1) === host ? current : undefined),
};
