import type { AddressInfo } from 'node:net';
import Fastify from 'fastify';
import { buildSettingsFor } from './buildSettings';
import { type BrowserApp, serveBrowserApp } from './server/browserApp';

export interface SandboxOptions {
  /** 0 takes any free port. */
  port: number;
  seed: number;
  vehicles: number;
  /** The built browser app to serve at "/"; its settings win over the sandbox's own. */
  app?: BrowserApp;
}

export interface SampleUser {
  /** What this person is there to show. */
  role: string;
  region: string;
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

/** Starts a whole back end on one port: REST, live feed, object storage, pictures. */
export async function startSandbox({ port, app }: SandboxOptions): Promise<Sandbox> {
  const server = Fastify({ forceCloseConnections: true });
  let settings: Record<string, string> = {};
  if (app) await serveBrowserApp(server, app.folder, () => ({ ...settings, ...app.settings }));

  await server.listen({ port, host: 'localhost' });
  const { port: openPort } = server.server.address() as AddressInfo;
  settings = buildSettingsFor(openPort);
  return { url: `http://localhost:${openPort}/`, settings, sampleUsers: [], stop: () => server.close() };
}
