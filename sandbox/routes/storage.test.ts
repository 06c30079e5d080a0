/** @jest-environment node */
import Fastify from 'fastify';
import { Clock } from '../world/clock';
import { ObjectStore } from '../world/objectStore';
import { Secrets } from '../world/secrets';
import { serveStorage } from './storage';

// Listens on a free port because the requests go through fetch, and keeps the clock at hand so
// that time can pass without waiting.
test('an address takes or gives one file, one way, for a while', async () => {
  const clock = new Clock();
  const objects = new ObjectStore(clock, new Secrets('seed'));
  const server = Fastify({ forceCloseConnections: true });
  serveStorage(server, objects);
  const origin = await server.listen({ port: 0 });

  // The space and the ampersand check that a name survives its way through an address.
  const name = 'onboarding/1/2/2 img&1.jpeg';
  const address = objects.presign('PUT', name);
  const body = Buffer.from([0xff, 0xd8, 0, 10]);
  const put = async (to: string) =>
    (await fetch(origin + to, { method: 'PUT', body, headers: { 'content-type': 'image/jpeg' } })).status;
  try {
    expect(await put(address)).toBe(200);
    // Another name under the same signature must fail. The replacement relies on the space being
    // written as %20 in the address.
    expect(await put(address.replace('2%20img', '3%20img'))).toBe(403);
    // This address was signed for PUT, so a GET on it is refused.
    expect((await fetch(origin + address)).status).toBe(403);
    const file = await fetch(origin + objects.presign('GET', name));
    expect(file.headers.get('content-type')).toBe('image/jpeg');
    expect(Buffer.from(await file.arrayBuffer())).toEqual(body);
    // Sixteen minutes on, the address that worked above must have run out.
    clock.moveTo(clock.now() + 16 * 60_000);
    expect(await put(address)).toBe(403);
  } finally {
    await server.close();
  }
});
