/*
 * Checks how two videos are kept on one time line, and when a video counts as expired. The
 * playback cases feed a list of events through `stepPlayback` and look at the final state with the
 * last command; `obey` is tested apart, against a player that only records its calls.
 */
import {
  type Command,
  formatPosition,
  INITIAL_PLAYBACK,
  obey,
  type PlaybackEvent,
  stepPlayback,
} from './playback';
import { getVideoAlert, isAlertExpired } from './videoAlert';

function play(...events: PlaybackEvent[]) {
  // The state carries over from event to event, but the command is only that of the last one, so
  // `command: undefined` means that the last event asked nothing of the players.
  let [state, command]: ReturnType<typeof stepPlayback> = [INITIAL_PLAYBACK];
  for (const event of events) [state, command] = stepPlayback(state, event);
  return { ...state, command };
}

const driver: PlaybackEvent = { type: 'ready', camera: 'driver', duration: 20 };
/**
 * Five seconds longer than the driver's, so this one leads once it is ready.
 */
const road: PlaybackEvent = { type: 'ready', camera: 'road', duration: 25 };
const failed: PlaybackEvent = { type: 'failed', camera: 'road' };
const toggle: PlaybackEvent = { type: 'toggle' };
const FROM_THE_START = { hasEnded: false, currentTime: 0, command: { position: 0, isPlaying: true } };

// The lead changes only for a strictly longer video, so equal ones leave it with the first. A
// position of 25 out of 25 ends playback just as an end event does. After the leader fails there
// is no lead, and the driver's next ready event takes it with its 20 seconds.
test.each<[string, PlaybackEvent[], object]>([
  ['the longer video takes the lead', [driver, road, driver], { priority: 'road', totalDuration: 25 }],
  ['of equal ones the first keeps it', [driver, { ...road, duration: 20 }], { priority: 'driver' }],
  [
    'a late one joins where the other is',
    [driver, { type: 'position', camera: 'driver', position: 3 }, road],
    { command: { position: 3, isPlaying: true } },
  ],
  [
    'the end of the shorter one ends nothing',
    [driver, road, { type: 'end', camera: 'driver' }],
    { isPlaying: true, command: undefined },
  ],
  [
    "the leader's end rewinds both",
    [driver, road, { type: 'position', camera: 'road', position: 25 }],
    { hasEnded: true, command: { position: 0, isPlaying: false } },
  ],
  ['the button then replays', [driver, road, { type: 'end', camera: 'road' }, toggle], FROM_THE_START],
  [
    'also after the slider was pulled to the end',
    [driver, road, { type: 'slide', position: 25 }, toggle],
    FROM_THE_START,
  ],
  ['it does nothing until both are ready', [driver, toggle], { isPlaying: true, command: undefined }],
  [
    "but doesn't wait for one that can't be loaded",
    [failed, driver, toggle],
    { priority: 'driver', isPlaying: false, command: { isPlaying: false } },
  ],
  [
    'a leader that fails half-way hands over',
    [driver, road, failed, driver, { type: 'end', camera: 'driver' }],
    { totalDuration: 20, hasEnded: true },
  ],
  [
    'being ready again after a seek starts nothing',
    [driver, road, toggle, { type: 'slide', position: 4 }, road],
    { isPlaying: false, command: undefined },
  ],
])('%s', (_, events, outcome) => {
  expect(play(...events)).toMatchObject(outcome);
});

// From 4 to 10 is a seek by 6. A target of 23 is cut to the video's 20, hence 16 and a pause.
// Without a position the player stays put, and at its end it is paused, not played.
test.each<[number, Command, unknown[]]>([
  [4, { position: 10, isPlaying: true }, [6, 'play']],
  [20, { position: 10, isPlaying: true }, [-10, 'play']],
  [4, { position: 23, isPlaying: true }, [16, 'pause']],
  [20, { isPlaying: true }, ['pause']],
])('a video of 20 seconds that is at %d obeys %j', (currentTime, command, expected) => {
  const done: unknown[] = [];
  obey(
    {
      currentTime,
      duration: 20,
      seekBy: (by) => done.push(by),
      play: () => done.push('play'),
      pause: () => done.push('pause'),
    },
    command,
  );
  expect(done).toEqual(expected);
});

// 3725.9 seconds are 1 hour, 2 minutes and 5.9 seconds.
test('a position drops fractions and whole hours', () => {
  expect(formatPosition(3725.9)).toBe('02:05');
});

// The first two times lie two minutes apart on either side of midnight, and only the earlier has
// expired. Unreadable or absent times don't count as expired.
test.each([
  [new Date(2024, 0, 2, 0, 1).getTime(), false],
  [new Date(2024, 0, 1, 23, 59).getTime(), true],
  ['Jan 1st 2024, 10:15:00 PM', true],
  ['long ago', false],
  [undefined, false],
])('on 1 February the videos of %s are gone: %s', (timestamp, isExpired) => {
  expect(isAlertExpired(timestamp, new Date(2024, 1, 1, 12))).toBe(isExpired);
});

test("a list row's videos are as old as its alert", () => {
  const row = { timestamp: '1 Jan 2024, 9:00:00 am', timestamp_ms: new Date(2024, 0, 1, 9).getTime() };
  expect(isAlertExpired(getVideoAlert(row, {}).timestamp, new Date(2024, 1, 1, 12))).toBe(true);
});
