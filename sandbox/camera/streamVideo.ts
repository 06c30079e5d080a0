import type { ServerResponse } from 'node:http';
import { setTimeout as pause } from 'node:timers/promises';
import type { Deployment, Facing } from './Cameras';
import { FRAME_INTERVAL, loopOf } from './frames';

const BOUNDARY = 'frame';

/** Sends frame after frame until the viewer leaves or the camera stops. */
export async function streamVideo(response: ServerResponse, deployment: Deployment, facing: Facing) {
  response.writeHead(200, {
    'content-type': `multipart/x-mixed-replace; boundary=${BOUNDARY}`,
    'cache-control': 'no-store',
  });
  response.write(`--${BOUNDARY}`);
  for (let count = 0; !response.destroyed && !deployment.ended.aborted; count += 1) {
    const loop = await loopOf(deployment.sceneOf(facing));
    const frame = loop[count % loop.length];
    // A viewer who lags behind misses frames.
    if (frame && !response.writableNeedDrain) {
      response.write(`\r\nContent-Type: image/png\r\nContent-Length: ${frame.length}\r\n\r\n`);
      response.write(frame);
      // Browsers show a frame once they have seen the boundary after it.
      response.write(`\r\n--${BOUNDARY}`);
    }
    await pause(FRAME_INTERVAL);
  }
  response.end('--\r\n');
}
