import type { RotateClockwise } from './types';

export const rotateClockwise: RotateClockwise = async (picture) => {
  const image = await createImageBitmap(new Blob([new Uint8Array(picture)]));
  const canvas = Object.assign(document.createElement('canvas'), {
    width: image.height,
    height: image.width,
  });
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The picture could not be encoded.');
  context.translate(canvas.width, 0);
  context.rotate(Math.PI / 2);
  context.drawImage(image, 0, 0);
  image.close();
  return canvas.toDataURL('image/jpeg', 0.92).split(',')[1] ?? '';
};
