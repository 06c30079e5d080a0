import { isOnEarth, toShowable } from './guards';
import type { Camera, Coordinate, Insets, MapHandle, Region } from './types';

const MOVE_MILLISECONDS = 500;

/** What a map that stands can do. It is handed places on earth only. */
export interface StandingMap {
  show(region: Region, milliseconds: number): void;
  look(camera: Partial<Camera>, milliseconds: number): void;
  /** At least two different points. */
  fit(points: Coordinate[], insets: Insets | undefined, milliseconds: number): void;
  getCamera(): Promise<Camera> | Camera;
  holdPicture(): Promise<() => void>;
}

/** The handle of both versions of the map. What it is asked before the map stands waits for `attach`. */
export function createHandle() {
  let attached: StandingMap | undefined;
  const waiting: ((map: StandingMap) => void)[] = [];
  const withMap = (work: (map: StandingMap) => void) => void (attached ? work(attached) : waiting.push(work));

  const handle: MapHandle = {
    animateToRegion(region, milliseconds = MOVE_MILLISECONDS) {
      const showable = toShowable(region);
      if (showable) withMap((map) => map.show(showable, milliseconds));
    },
    animateCamera(camera, milliseconds = MOVE_MILLISECONDS) {
      if (!camera.center || isOnEarth(camera.center)) withMap((map) => map.look(camera, milliseconds));
    },
    fitToCoordinates(points, { insets, animated = true } = {}) {
      const known = points.filter(isOnEarth);
      const [first] = known;
      if (!first) return;
      const milliseconds = animated ? MOVE_MILLISECONDS : 0;
      const differ = known.some(
        (one) => one.latitude !== first.latitude || one.longitude !== first.longitude,
      );
      if (differ) withMap((map) => map.fit(known, insets, milliseconds));
      else handle.animateToRegion({ ...first, latitudeDelta: 0, longitudeDelta: 0 }, milliseconds);
    },
    getCamera: () => new Promise((resolve) => withMap((map) => resolve(map.getCamera()))),
    holdPicture: async () => attached?.holdPicture() ?? (() => {}),
  };

  return {
    handle,
    /** Without a map, has later moves wait again. */
    attach(map?: StandingMap) {
      attached = map;
      if (map) for (const work of waiting.splice(0)) work(map);
    },
  };
}
