import { version } from 'react-native-nitro-modules/package.json';
import { type Answers, createModule, type NoteUnanswered } from './createModule';

const NO_CAMERAS = { cameraDevices: [], addOnCameraDevicesChangedListener: () => ({ remove() {} }) };

/** The objects that something needs an answer of, by name. */
const ANSWERS: Record<string, Answers> = { CameraFactory: { createDeviceFactory: async () => NO_CAMERAS } };

/** The global object through which the camera's libraries reach their native code. */
export function createNitro(registered: ReadonlySet<string>, noteUnanswered: NoteUnanswered): object {
  function createHybridObject(name: string) {
    if (!registered.has(name)) throw new Error(`No library registers the object "${name}".`);
    return createModule(name, ANSWERS[name] ?? {}, noteUnanswered);
  }
  return createModule('Nitro', { version, createHybridObject }, noteUnanswered);
}
