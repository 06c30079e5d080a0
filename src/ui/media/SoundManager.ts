import { type AudioPlayer, createAudioPlayer, setAudioModeAsync } from 'expo-audio';

/** The one short sound that a screen loads ahead of the moment when it is due. A sound that fails stays silent. */
export class SoundManager {
  private static instance?: SoundManager;
  private sound?: AudioPlayer;

  static getInstance(): SoundManager {
    SoundManager.instance ??= new SoundManager();
    return SoundManager.instance;
  }

  private constructor() {
    // Heard with the phone's ringer off too, as media are.
    setAudioModeAsync({ playsInSilentMode: true }).catch(() => {});
  }

  initializeSound(url: string) {
    this.releaseSound();
    this.sound = createAudioPlayer(url);
  }

  playSound() {
    // A sound that has run to its end stays there.
    this.sound?.seekTo(0).catch(() => {});
    this.sound?.play();
  }

  pauseSound() {
    this.sound?.pause();
  }

  stopSound() {
    this.sound?.pause();
    this.sound?.seekTo(0).catch(() => {});
  }

  releaseSound() {
    this.sound?.remove();
    this.sound = undefined;
  }
}
