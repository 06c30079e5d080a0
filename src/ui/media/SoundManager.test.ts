import { createAudioPlayer } from 'expo-audio';
import { SoundManager } from './SoundManager';

jest.mock('expo-audio', () => ({
  setAudioModeAsync: async () => {},
  createAudioPlayer: jest.fn(() => ({ play: jest.fn(), remove: jest.fn(), seekTo: jest.fn(async () => {}) })),
}));

test('the latest sound plays, the one before is freed, and a released one is silent', () => {
  const manager = SoundManager.getInstance();
  manager.playSound();
  manager.initializeSound('https://assets.example/one.mp3');
  manager.initializeSound('https://assets.example/two.mp3');
  const [one, two] = jest.mocked(createAudioPlayer).mock.results.map(({ value }) => value);

  manager.playSound();
  expect(one.remove).toHaveBeenCalled();
  expect(one.play).not.toHaveBeenCalled();
  expect(two.play).toHaveBeenCalledTimes(1);

  manager.releaseSound();
  manager.playSound();
  expect(two.play).toHaveBeenCalledTimes(1);
});
