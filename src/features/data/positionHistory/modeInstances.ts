export interface Position {
  lat: number;
  lng: number;
}

/** A point of a vehicle's track. */
export interface PathPoint extends Position {
  hd?: number;
  sp?: number | null;
  timestamp: number;
  /** How many records with a single position have been drawn up to here. */
  multi_geo?: number;
  rmc_status?: string;
}

export interface TimedPosition extends Position {
  t: number | string;
}

/** A span in which one driving mode was engaged; times are milliseconds, sometimes as text. */
export interface ModeInstance {
  start_time: number | string;
  end_time: number | string;
  from?: string;
  to?: string;
}

export interface ModeColors {
  stroke?: string;
  border?: string;
}

export interface ModeMarker {
  text: string;
  loc: Position;
}

export const DRIVING_MODES: Readonly<Partial<Record<string, ModeColors & { label: string }>>> = {
  MODE_LIGHT: { label: 'Light', stroke: '#2AC3CB', border: '#0B6872' },
  MODE_HEAVY: { label: 'Heavy', stroke: '#FCA720', border: '#985F04' },
  MODE_TURBO: { label: 'Turbo', stroke: '#EE502F', border: '#8B3220' },
};

export const whole = (time: number | string) => Math.trunc(Number(time));

/** The spans of all modes of a history summary, by their start. */
export const simplifyInstances = (
  summary?: { rdv_multi_mode?: readonly ({ instances?: ModeInstance[] } | undefined)[] } | null,
): ModeInstance[] =>
  (summary?.rdv_multi_mode ?? [])
    .flatMap((mode) => mode?.instances ?? [])
    .sort((a, b) => whole(a.start_time) - whole(b.start_time));
