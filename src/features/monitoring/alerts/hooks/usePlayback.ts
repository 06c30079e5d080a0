import { useRef, useState } from 'react';
import {
  type Camera,
  INITIAL_PLAYBACK,
  obey,
  type PlaybackEvent,
  type Player,
  stepPlayback,
} from '../media/playback';

/** Holds two players to one time line. */
export function usePlayback() {
  const [playback, setPlayback] = useState(INITIAL_PLAYBACK);
  // Both players may speak before the next drawing.
  const latest = useRef(INITIAL_PLAYBACK);
  const players = useRef(new Map<Camera, Player>());

  function tell(event: PlaybackEvent) {
    const [next, command] = stepPlayback(latest.current, event);
    latest.current = next;
    setPlayback(next);
    if (command) for (const player of players.current.values()) obey(player, command);
  }

  function join(camera: Camera, player: Player) {
    players.current.set(camera, player);
    tell({ type: 'ready', camera, duration: player.duration });
  }

  /** Its video can't be loaded, so the other one plays alone. */
  function leave(camera: Camera) {
    players.current.delete(camera);
    tell({ type: 'failed', camera });
    for (const [other, player] of players.current) join(other, player);
  }

  return { playback, tell, join, leave };
}
