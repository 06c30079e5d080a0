/*
 * Runs the real subscription counts, widget books and message router against a fake client; only
 * the mqtt library and the lookup of demo vehicles are replaced. Tests call open to get a
 * connected client, then look at the topics it holds or send it messages and watch the handlers.
 * The modules under test keep their state between tests, so what a test leaves behind is taken
 * down after it.
 */
import { EventEmitter } from 'node:events';
import mqtt from 'mqtt';
import { runtimeEnvironment } from '@/core/env/runtimeEnvironment';
import { closeEra } from '@/core/http/sessionEra';
import { getDemoAwareVehicleId } from '@/core/store/accessors';
import { initSocket } from './connection';
import { setEvents, setGeneralHandlers } from './messageRouter';
import * as portal from './portal/subscriptions';
import * as socket from './realtimeSocket';
import { widgetTopicRegistry as widgets } from './widgetTopicRegistry';

// With __esModule set, the default import resolves to the inner object that holds connect, not to
// the whole mock.
jest.mock('mqtt', () => ({ __esModule: true, default: { connect: jest.fn() } }));
jest.mock('@/core/store/accessors', () => ({ getDemoAwareVehicleId: jest.fn() }));

/** Like a broker without lasting sessions, it forgets its topics with the connection. */
class Client extends EventEmitter {
  connected = false;
  /**
   * A set, so its size counts distinct topics: one that was subscribed twice is gone after a
   * single unsubscribe, as far as the client knows.
   */
  topics = new Set<string>();
  subscribe = (topic: string) => this.topics.add(topic);
  unsubscribe = (topic: string) => this.topics.delete(topic);
  end = jest.fn();

  /**
   * Topics are cleared before "connect" is emitted, so whatever the client holds afterwards was
   * subscribed anew by those who listen for the connection.
   */
  setConnected(connected: boolean) {
    this.connected = connected;
    this.topics.clear();
    if (connected) this.emit('connect');
  }

  /**
   * Sends the body as bytes of JSON, the form in which the mqtt library delivers a payload.
   */
  tell = (topic: string, body: unknown) => this.emit('message', topic, Buffer.from(JSON.stringify(body)));
}

const connect: jest.Mock = jest.mocked(mqtt.connect);
/**
 * The timer fires after the promise callbacks that are already waiting, which gives initSocket
 * time to load the library and make its client.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));
const live = (id: string) => `live/${id}/vehicle_loc_data`;

/**
 * The order matters: connect must know which client to return before initSocket runs, and the
 * listeners must be attached before "connect" is emitted, since an emitter doesn't repeat an event
 * for late listeners.
 */
async function open() {
  const client = new Client();
  connect.mockReturnValue(client);
  initSocket();
  await settle();
  client.setConnected(true);
  return client;
}

/** Vehicle 500 follows 123, as far as the store holds its record. */
const holdDemoRecord = (isHeld: boolean) =>
  jest.mocked(getDemoAwareVehicleId).mockImplementation((id) => (isHeld && id === '500' ? '123' : id));

beforeEach(() => void holdDemoRecord(true));
// The end of the era clears the counts of the vehicles, but the widget books don't listen for it,
// so the two widget ids used here are emptied by hand.
afterEach(() => {
  for (const id of ['A', 'B']) widgets.unsubscribeAll(id);
  closeEra();
  connect.mockReset();
});

test('two early callers share one client, and both hear of its connection', async () => {
  const [first, second] = [jest.fn(), jest.fn()];
  initSocket(first);
  initSocket(second);
  const client = await open();
  expect(connect).toHaveBeenCalledTimes(1);
  expect(connect.mock.calls[0][1]).toMatchObject({
    clientId: expect.stringMatching(/^marsolv-app_[0-9a-z]{9}$/),
  });
  // Each mock lists its calls, and each call its arguments: [[client]] is one call with the client
  // alone.
  expect([first.mock.calls, second.mock.calls]).toEqual([[[client]], [[client]]]);
});

// The first topic is asked for before there is a client, so it is just counted, and reaches the
// broker once the connection stands.
test('after an outage exactly what is wanted by then streams', async () => {
  socket.subscribeToLiveLoc('early');
  const client = await open();
  expect([...client.topics]).toEqual([live('early')]);
  widgets.subscribe('gone/#', 'A');

  // During the outage the calls change only the books. On the new connection the client therefore
  // gets "late" and "new/#", but neither of the two topics that were dropped meanwhile.
  client.setConnected(false);
  socket.unsubscribeFromLiveLoc('early');
  socket.subscribeToLiveLoc('late');
  widgets.unsubscribeAll('A');
  widgets.subscribe('new/#', 'B');
  client.setConnected(true);
  expect([...client.topics]).toEqual([live('late'), 'new/#']);
});

// The last column is the number of topics left after the first unsubscribe. OBD data goes from a
// count of 2 to 1 and streams on; the live position was counted once, and its unsubscribe drops
// the topic whatever the count.
test.each([
  ['a live position ends with one call', socket.subscribeToLiveLoc, socket.unsubscribeFromLiveLoc, 0],
  ['another topic is counted', portal.subscribeToObdData, portal.unsubscribeFromObdData, 1],
])('asked for twice, %s', async (_, subscribe, unsubscribe, left) => {
  const client = await open();
  subscribe('1');
  subscribe('1');
  unsubscribe('1');
  expect(client.topics.size).toBe(left);
  unsubscribe('1');
  expect(client.topics.size).toBe(0);
});

// Wildcards, a slash and an empty id all fail isPlainId. The DTC call pairs the bad id with a good
// one, 9, to show that one of them is enough.
test.each(['+', '#', 'a/b', ''])('the id "%s" subscribes nothing', async (id) => {
  const client = await open();
  portal.connectToDevice(id);
  portal.subscribeToLiveDTCChange('9', id);
  expect(client.topics.size).toBe(0);
});

test.each([
  [live('123'), 'onLiveLocation'],
  ['account/9/state_change', 'onAccountStateChange'],
  ['vehicle/123/state_change', 'onStateChange'],
  ['dtc_raise/9/acc_with_acs/123', 'onDTCChange'],
  ['other/1/thing', undefined],
])('a message on %s goes to %s, then to the general handlers', async (topic, handler) => {
  // One list for all handlers, so the comparison also proves the order: the specific handler
  // first, the general one after it.
  const heard: string[] = [];
  for (const name of ['onLiveLocation', 'onAccountStateChange', 'onStateChange', 'onDTCChange']) {
    setEvents({ [name]: () => heard.push(name) });
  }
  setGeneralHandlers('test', () => heard.push('general'));
  (await open()).tell(topic, {});
  expect(heard).toEqual(handler ? [handler, 'general'] : ['general']);
});

test('a payload that is no record reaches nobody', async () => {
  const hear = jest.fn();
  setGeneralHandlers('test', hear);
  const client = await open();
  // The first two payloads fail to parse; the other three are valid JSON but no records.
  for (const payload of ['', 'words', 'null', '[]', '7'])
    client.emit('message', live('1'), Buffer.from(payload));
  expect(hear).not.toHaveBeenCalled();
});

// While 500 is subscribed, a message of 123 arrives with 500 in both the vehicle's id and the
// tracker's vid. After the unsubscribe the same message keeps its 123.
test('a demo vehicle takes the messages of the one it follows, while it follows it', async () => {
  const onLiveLocation = jest.fn();
  setEvents({ onLiveLocation });
  const client = await open();
  const from = (id: string) => ({ message: { vehicle: { id }, tracker: { vid: id, sp: 40 } } });

  socket.subscribeToLiveLoc('500');
  expect([...client.topics]).toEqual([live('123')]);
  client.tell(live('123'), from('123'));
  socket.unsubscribeFromLiveLoc('500');
  client.tell(live('123'), from('123'));
  expect(onLiveLocation.mock.calls).toEqual([[from('500')], [from('123')]]);
});

// If the record comes in between, 500 was subscribed as itself but would now resolve to 123; if it
// goes, the other way round. Leaving must therefore end the topic that was really subscribed.
test.each([
  ['came', false],
  ['went', true],
])('a demo vehicle whose record %s meanwhile leaves no topic behind', async (_, wasHeld) => {
  const client = await open();
  holdDemoRecord(wasHeld);
  socket.subscribeToLiveLoc('500');
  holdDemoRecord(!wasHeld);
  socket.unsubscribeFromLiveLoc('500');
  expect(client.topics.size).toBe(0);
});

// When A leaves, B still holds the topic, so the client keeps it. Of the two messages only the one
// below "live/" reaches B's handler.
test('a topic of two widgets streams until both have left, and "#" matches all below it', async () => {
  const client = await open();
  const hear = jest.fn();
  widgets.setHandler('B', hear);
  widgets.subscribe('live/#', 'A');
  widgets.subscribe('live/#', 'B');
  widgets.unsubscribeAll('A');
  client.tell(live('1'), {});
  client.tell('vehicle/1/state_change', {});
  expect([client.topics.size, hear.mock.calls]).toEqual([1, [[live('1'), {}]]]);
  widgets.unsubscribeAll('B');
  expect(client.topics.size).toBe(0);
});

// The new address is set after the era closes and before the next open, so the second connect call
// has to read it afresh.
test("the next person gets their own region's broker and none of the last one's vehicles", async () => {
  const first = await open();
  socket.subscribeToLiveLoc('1');
  closeEra();
  runtimeEnvironment.MQTT_URL = 'wss://elsewhere.example/';
  const second = await open();
  expect(first.end).toHaveBeenCalled();
  expect(connect.mock.lastCall[0]).toBe('wss://elsewhere.example/');
  expect(second.topics.size).toBe(0);
});

// The era closes in the same turn in which the load began; waiting afterwards gives a late connect
// the chance to show itself.
test('a session that ends while the library loads leaves no connection behind', async () => {
  initSocket();
  closeEra();
  await settle();
  expect(connect).not.toHaveBeenCalled();
});
