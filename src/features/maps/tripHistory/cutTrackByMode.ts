import { capitalize } from '@/core/format/text';
import { DRIVING_MODES, type ModeInstance } from '@/features/data/positionHistory/modeInstances';
import { getPositionIndexFromTime } from '@/features/data/positionHistory/positionLookup';
import type { HistoryPoint, Track } from '@/features/data/positionHistory/types';

/** The `id` of each is the number of its switch. */
export interface ModeTrack {
  polylines: { id: number; pathChunk: HistoryPoint[]; color: string }[];
  markers: (HistoryPoint & { id: number; description: string })[];
}

/** "MODE_HEAVY" reads "Heavy", whatever the maker calls it. */
const getModeString = (mode: string) => capitalize(mode.replace('MODE_', ''), true);

const describe = ({ from, to }: ModeInstance) =>
  ['Mode Changed', from && `from ${getModeString(from)}`, to && `to ${getModeString(to)}`]
    .filter(Boolean)
    .join(' ');

/**
 * A marker at each switch, and a line from there up to, but without, the next one or the track's last point. A mode
 * without a colour gets no line. The switches come in the order of their time.
 */
export function cutTrackByMode(track: Track, switches: readonly ModeInstance[]): ModeTrack {
  const starts = switches.map(({ start_time }) => getPositionIndexFromTime(track, Number(start_time)));
  const cut: ModeTrack = { polylines: [], markers: [] };
  switches.forEach((instance, id) => {
    const [start = -1, end = track.path.length - 1] = starts.slice(id, id + 2);
    const point = track.path[start];
    if (!point) return;
    cut.markers.push({ ...point, id, description: describe(instance) });
    const color = DRIVING_MODES[instance.to ?? '']?.stroke;
    if (color) cut.polylines.push({ id, pathChunk: track.path.slice(start, end), color });
  });
  return cut;
}
