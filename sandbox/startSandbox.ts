import type { AddressInfo } from 'node:net';
import Fastify, { type RouteHandlerMethod } from 'fastify';
import { serveGateway } from './billing/serveGateway';
import { buildSettingsFor } from './buildSettings';
import { Cameras } from './camera/Cameras';
import { serveCameras } from './camera/serveCameras';
import { DESK_PATH, deskPage } from './desk/deskPage';
import { ENDPOINT_TABLE } from './endpointTable';
import { servePushes } from './pushes/servePushes';
import { serveAssets } from './routes/assets';
import { serveControl } from './routes/control';
import { serveFeeds } from './routes/feeds';
import { serveGround } from './routes/ground';
import { serveLinks } from './routes/links';
import { serveNotices } from './routes/notices';
import { servePlaces } from './routes/places';
import { serveStatus } from './routes/status';
import { serveStorage } from './routes/storage';
import { type BrowserApp, serveBrowserApp } from './server/browserApp';
import { allowOtherOrigins } from './server/crossOrigin';
import { Faults } from './server/faults';
import { RefusalLog } from './server/refusalLog';
import { serveRegions } from './server/serveRegions';
import { Upgrades } from './server/Upgrades';
import { Clock } from './world/clock';
import { createVehicles } from './world/fleet/vehicles';
import { ObjectStore } from './world/objectStore';
import { REGION_IDS, REGIONS } from './world/regions';
import { RegionWorld } from './world/regionWorld';
import { Secrets } from './world/secrets';

export interface SandboxOptions {
  /** 0 takes any free port. */
  port: number;
  seed: number;
  vehicles: number;
  /** When the world's time begins; the real time unless given. */
  startsAt?: number;
  /** What the back end does unasked; nothing unless named, since it covers the screen. */
  unasked?: Partial<RegionWorld['unasked']>;
  /** What to serve at "/". */
  app?: BrowserApp;
}

export interface SampleUser {
  region: string;
  /** What this person is there to show. */
  role: string;
  username: string;
  password: string;
}

export interface Sandbox {
  url: string;
  /** Build settings that point the app at this sandbox. */
  settings: Record<string, string>;
  sampleUsers: SampleUser[];
  stop(): Promise<void>;
}

const listSampleUsers = (regions: readonly RegionWorld[]): SampleUser[] =>
  regions.flatMap(({ id, people }) =>
    people.map(({ purpose, record, password }) => ({
      region: REGIONS[id].name,
      role: purpose,
      username: record.username,
      password,
    })),
  );

const sendPlainPage: RouteHandlerMethod = (_, reply) =>
  reply.type('text/html').send('<!doctype html><title>Marsolv</title>');

/** Starts a whole back end on one port: REST, live feed, object storage, pictures, links. */
export async function startSandbox({
  port,
  seed,
  vehicles,
  startsAt,
  unasked,
  app,
}: SandboxOptions): Promise<Sandbox> {
  const refusals = new RefusalLog();
  const server = Fastify({ forceCloseConnections: true, frameworkErrors: refusals.refuse });
  const clock = new Clock(startsAt);
  const objects = new ObjectStore(clock, new Secrets(`${seed}:objects`));
  const fleet = createVehicles(seed, vehicles);
  const regions = REGION_IDS.map((id) => {
    const own = fleet.filter(({ owner }) => owner.region === id);
    return new RegionWorld(id, clock, own, seed, objects);
  });
  for (const region of regions) Object.assign(region.unasked, unasked);
  const faults = new Faults();
  const upgrades = new Upgrades(server, refusals);
  const feeds = await serveFeeds(server, upgrades, regions, refusals);
  // The port is known only once the server listens; nothing asks before that.
  let settings: Record<string, string> = {};

  allowOtherOrigins(server);
  faults.strike(server);
  refusals.watch(server);
  serveRegions(server, regions, ENDPOINT_TABLE);
  serveAssets(server);
  serveNotices(server, clock);
  serveGround(server);
  serveStorage(server, objects);
  serveStatus(server);
  servePlaces(server);
  serveGateway(server, regions);
  servePushes(server, regions, clock);
  serveCameras(server, new Cameras(regions, clock), upgrades, refusals);
  serveControl(server, { clock, regions, feeds, faults, refusals });
  const sendPage = app
    ? await serveBrowserApp(server, app, () => ({ ...settings, ...app.settings }))
    : sendPlainPage;
  serveLinks(server, regions, sendPage);
  const sampleUsers = listSampleUsers(regions);
  if (app?.hasDesk) {
    server.get(DESK_PATH, (_, reply) => reply.type('text/html').send(deskPage({ url: '/', sampleUsers })));
  }

  try {
    await server.listen({ port, host: 'localhost' });
  } catch (error) {
    await server.close();
    throw error;
  }
  const { port: openPort } = server.server.address() as AddressInfo;
  settings = buildSettingsFor(openPort);
  return {
    url: `http://localhost:${openPort}/`,
    settings,
    sampleUsers,
    stop: () => server.close(),
  };
}
