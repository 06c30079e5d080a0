// Makes the clips in this folder: `npx tsx sandbox/media/makeClips.ts`, with ffmpeg on the path.
import { execFileSync } from 'node:child_process';
import { join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { cabView, roadView } from '../pictures/camera';
import { FONT } from '../pictures/toPng';

const FRAMES_PER_SECOND = 15;

/** Of different lengths, as those of real cameras are. */
const CLIPS = [
  { name: 'driver', seconds: 10, draw: cabView },
  { name: 'road', seconds: 12, draw: roadView },
];

/** Phones play H.264; browsers built from free sources don't. */
const CODECS = {
  mp4: '-c:v libx264 -crf 32 -movflags +faststart',
  webm: '-c:v libvpx-vp9 -crf 46 -b:v 0',
};

for (const { name, seconds, draw } of CLIPS) {
  const frames = Array.from({ length: seconds * FRAMES_PER_SECOND }, (_, frame) =>
    new Resvg(draw(frame / FRAMES_PER_SECOND), { font: FONT }).render().asPng(),
  );
  for (const [ending, codec] of Object.entries(CODECS)) {
    const options = `-y -v error -f image2pipe -r ${FRAMES_PER_SECOND} -i - -pix_fmt yuv420p -g 30 ${codec}`;
    execFileSync('ffmpeg', [...options.split(' '), join(__dirname, `${name}.${ending}`)], {
      input: Buffer.concat(frames),
    });
  }
}
