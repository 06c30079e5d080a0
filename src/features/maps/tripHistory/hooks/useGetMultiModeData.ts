import { useStateAtPath } from '@/core/store/useStateAtPath';
import { simplifyInstances } from '@/features/data/positionHistory/modeInstances';
import { cutTrackByMode, type ModeTrack } from '../cutTrackByMode';
import { useHistorySummary } from './useHistorySummary';

const NOTHING: ModeTrack = { polylines: [], markers: [] };

/** The track in the colours of its driving modes, once all of it has arrived. */
export function useGetMultiModeData(): ModeTrack {
  const path = useStateAtPath('locationHistory.path');
  const pathChunks = useStateAtPath('locationHistory.pathChunks');
  const isWhole = useStateAtPath('locationHistory.buffering') === false;
  const summary = useHistorySummary();
  return isWhole && path && pathChunks
    ? cutTrackByMode({ path, pathChunks }, simplifyInstances(summary))
    : NOTHING;
}
