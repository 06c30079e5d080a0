import { randomUUID } from 'expo-crypto';
import { File, Paths } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { RotateClockwise } from './types';

/** The library works on files. They show a face, so they lie in the private cache, and no longer than they must. */
export const rotateClockwise: RotateClockwise = async (picture) => {
  const original = new File(Paths.cache, `${randomUUID()}.jpeg`);
  try {
    await original.write(picture);
    const image = await ImageManipulator.manipulate(original.uri).rotate(90).renderAsync();
    const { uri, base64 } = await image.saveAsync({ format: SaveFormat.JPEG, base64: true });
    new File(uri).delete();
    if (!base64) throw new Error('The picture could not be encoded.');
    return base64;
  } finally {
    if (original.exists) original.delete();
  }
};
