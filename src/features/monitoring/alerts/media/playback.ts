export const CAMERAS = ['driver', 'road'] as const;
export type Camera = (typeof CAMERAS)[number];

/** Two videos on one time line, in seconds. */
export interface Playback {
  currentTime: number;
  totalDuration: number;
  /** The player whose reports move the time line: the one with the longer video. */
  priority: Camera | 'none';
  /** A camera whose video can't be loaded counts too: nobody waits for it. */
  ready: readonly Camera[];
  isPlaying: boolean;
  hasEnded: boolean;
}

export type PlaybackEvent =
  | { type: 'ready'; camera: Camera; duration: number }
  | { type: 'failed'; camera: Camera }
  | { type: 'position'; camera: Camera; position: number }
  | { type: 'end'; camera: Camera }
  | { type: 'toggle' }
  | { type: 'slide'; position: number };

/** What both players are to do. */
export interface Command {
  /** They stay where they are when absent. */
  position?: number;
  isPlaying: boolean;
}

type Step = [next: Playback, command?: Command];

export const INITIAL_PLAYBACK: Playback = {
  currentTime: 0,
  totalDuration: 0,
  priority: 'none',
  ready: [],
  isPlaying: true,
  hasEnded: false,
};

const areBothReady = ({ ready }: Playback) => ready.length === CAMERAS.length;

const isAtEnd = ({ totalDuration }: Playback, position: number) =>
  totalDuration > 0 && position >= totalDuration;

const end = (state: Playback): Step => [
  { ...state, currentTime: state.totalDuration, hasEnded: true, isPlaying: false },
  { position: 0, isPlaying: false },
];

/** A player is ready again after every seek; only the first time starts it, beside the one that runs already. */
function becomeReady(state: Playback, camera: Camera, duration: number): Step {
  const takesLead = state.priority === 'none' || duration > state.totalDuration;
  const led = takesLead ? { ...state, priority: camera, totalDuration: duration || 0 } : state;
  if (state.ready.includes(camera)) return [led];
  return [
    { ...led, ready: [...state.ready, camera] },
    { position: state.hasEnded ? 0 : state.currentTime, isPlaying: state.isPlaying },
  ];
}

/** If the failed video gave the time line its length, the next one that is ready does. */
const becomeFailed = (state: Playback, camera: Camera): Step => [
  {
    ...state,
    priority: state.priority === camera ? 'none' : state.priority,
    ready: CAMERAS.filter((other) => other === camera || state.ready.includes(other)),
  },
];

function toggle(state: Playback): Step {
  if (state.hasEnded || isAtEnd(state, state.currentTime))
    return [
      { ...state, currentTime: 0, hasEnded: false, isPlaying: true },
      { position: 0, isPlaying: true },
    ];
  const isPlaying = !state.isPlaying;
  return areBothReady(state) ? [{ ...state, isPlaying }, { isPlaying }] : [state];
}

function slide(state: Playback, position: number): Step {
  if (!areBothReady(state)) return [{ ...state, hasEnded: false }];
  const isPlaying = state.isPlaying && !isAtEnd(state, position);
  return [
    { ...state, hasEnded: false, currentTime: position, isPlaying },
    { position, isPlaying },
  ];
}

export function stepPlayback(state: Playback, event: PlaybackEvent): Step {
  switch (event.type) {
    case 'ready':
      return becomeReady(state, event.camera, event.duration);
    case 'failed':
      return becomeFailed(state, event.camera);
    case 'position':
      if (event.camera !== state.priority || event.position === state.currentTime) return [state];
      return isAtEnd(state, event.position) ? end(state) : [{ ...state, currentTime: event.position }];
    case 'end':
      return event.camera === state.priority ? end(state) : [state];
    case 'toggle':
      return toggle(state);
    case 'slide':
      return slide(state, event.position);
  }
}

export interface Player {
  readonly currentTime: number;
  readonly duration: number;
  seekBy(seconds: number): void;
  play(): void;
  pause(): void;
}

/** Each player seeks by its own distance: the shorter video may have waited at its end while the other went on. */
export function obey(player: Player, { position, isPlaying }: Command): void {
  const length = player.duration || Number.POSITIVE_INFINITY;
  const target = Math.min(position ?? player.currentTime, length);
  if (target !== player.currentTime) player.seekBy(target - player.currentTime);
  // Told to play at its end, a browser's player would begin again.
  if (isPlaying && target < length) player.play();
  else player.pause();
}

/** "mm:ss"; whole hours are dropped. */
export const formatPosition = (seconds: number) =>
  [(seconds / 60) % 60, seconds % 60].map((count) => String(Math.floor(count)).padStart(2, '0')).join(':');
