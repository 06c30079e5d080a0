import mqtt from 'mqtt';

/** The least that can be done with a live position: read it, and keep the newest of each vehicle. */
const newest = new Map<string, unknown>();

mqtt.connect(`ws://${location.host}/mqtt/in/`).on('message', (topic, payload) => {
  newest.set(topic, JSON.parse(payload.toString()));
});
