import { liveCabView, liveRoadView, ROAD_LOOP_SECONDS, standbyView } from '../pictures/camera';
import { toPng } from '../pictures/toPng';
import { POSES, type PoseName } from './poses';

export const FRAME_INTERVAL = 100;
const FRAMES_OF_A_LOOP = 5;

/** What a stream can show: the driver in a pose, the road, or the grey still of a stream that isn't chosen. */
export type Scene = PoseName | 'road' | 'standby';

function drawingsOf(scene: Scene): string[] {
  if (scene === 'standby') return [standbyView()];
  return Array.from({ length: FRAMES_OF_A_LOOP }, (_, frame) => {
    const part = frame / FRAMES_OF_A_LOOP;
    return scene === 'road' ? liveRoadView(part * ROAD_LOOP_SECONDS) : liveCabView(part, POSES[scene]);
  });
}

const loops = new Map<Scene, Promise<Buffer[]>>();

/** A short loop of PNG frames, made when it is first shown. */
export function loopOf(scene: Scene): Promise<Buffer[]> {
  const loop = loops.get(scene) ?? Promise.all(drawingsOf(scene).map((drawing) => toPng(drawing)));
  loops.set(scene, loop);
  return loop;
}
