import { type AudioMode, type AudioPlayer, createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { ASSETS_URL } from '@/core/env/constants';

/** Tells that a picture has been taken. */
export const DING_SOUND_URL = `${ASSETS_URL}quelmar/sounds/ding-sound.mp3`;

/** Heard with the phone's ringer off too, and beside the driver's music. */
const MEDIA_PLAYBACK: AudioMode = {
  playsInSilentMode: true,
  interruptionMode: 'mixWithOthers',
  allowsRecording: false,
  shouldPlayInBackground: false,
  shouldRouteThroughEarpiece: false,
};

/** The one short sound that a screen loads ahead of the moment when it is due. A sound that fails stays silent. */
export class SoundManager {
  private static instance?: SoundManager;
  private sound?: AudioPlayer;

  static getInstance(): SoundManager {
    SoundManager.instance ??= new SoundManager();
    return SoundManager.instance;
  }

  private constructor() {
    setAudioModeAsync(MEDIA_PLAYBACK).catch(() => {});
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
