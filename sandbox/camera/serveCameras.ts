/*
 * Exposes the cameras over HTTP and WebSocket. The radio requests take a camera from scan to a
 * joined hotspot; after that, the link and the two video paths work on whichever deployment is
 * joined when they are opened, and stay with that one until it ends. Control routes let a test set
 * the driver's pose and read back the commands that the cameras accepted. Commands that a
 * deployment doesn't know, and links opened without a joined camera, go to the refusal log.
 */
import type { FastifyInstance } from 'fastify';
import { type WebSocket, WebSocketServer } from 'ws';
import { z } from 'zod';
import type { RefusalLog } from '../server/refusalLog';
import type { Upgrades } from '../server/Upgrades';
import type { Cameras, Deployment, Facing } from './Cameras';
import { isPoseName } from './poses';
import { streamVideo } from './streamVideo';

const LINK_PATH = '/camera/9876';
const VIDEO_PATHS: Record<Facing, string> = { driver: '/camera/9000', road: '/camera/9001' };
const FACE_INTERVAL = 200;
const PHONE_ADDRESS = '192.168.43.17';
const NOT_JOINED = "the phone isn't on a camera's hotspot";

const id = z.string();
const deviceSchema = z.strictObject({ id });
const writeSchema = z.strictObject({
  id,
  service: z.string(),
  characteristic: z.string(),
  bytes: z.array(z.number().int().min(0).max(255)),
});
const joinSchema = z.strictObject({ ssid: z.string(), password: z.string() });

/**
 * Checks the shape of each request and leaves the order of steps to the cameras, which throw when
 * a step comes too early.
 */
function serveRadio(server: FastifyInstance, cameras: Cameras): void {
  server.get('/camera/bluetooth/scan', async ({ query }) =>
    cameras.scan(z.strictObject({ service: z.string() }).parse(query).service),
  );
  for (const step of ['connect', 'discover', 'disconnect'] as const) {
    server.post(`/camera/bluetooth/${step}`, async ({ body }) => {
      cameras[step](deviceSchema.parse(body).id);
      return {};
    });
  }
  server.post('/camera/bluetooth/write', async ({ body }) => {
    const { id, service, characteristic, bytes } = writeSchema.parse(body);
    cameras.write(id, service, characteristic, bytes);
    return {};
  });
  server.post('/camera/wifi/join', async ({ body }, reply) => {
    const { ssid, password } = joinSchema.parse(body);
    // A hotspot that isn't up answers 404, whereas a wrong password throws inside join.
    return cameras.join(ssid, password) ? { address: PHONE_ADDRESS } : reply.code(404).send({});
  });
}

function serveLink(server: FastifyInstance, cameras: Cameras, upgrades: Upgrades, refusals: RefusalLog) {
  // Has no server of its own: sockets reach it only through the upgrade handler below.
  const sockets = new WebSocketServer({ noServer: true });

  function converse(socket: WebSocket, deployment: Deployment) {
    // Starts the settling time, during which the driver sits outside the box. A second link to the
    // same deployment doesn't restart it.
    deployment.link();
    const hangUp = () => socket.close();
    const faces = setInterval(() => {
      const message = deployment.faceMessage();
      // There is no message while the pose is silent or the driver's stream isn't chosen, so the
      // timer keeps running and skips that turn.
      if (message) socket.send(message);
    }, FACE_INTERVAL);
    // The deployment can end while the phone is still linked, by a stop command or a new start,
    // and the socket then closes with it. The close handler undoes both the timer and this
    // listener, since several links may share one deployment.
    deployment.ended.addEventListener('abort', hangUp);
    socket.on('error', hangUp);
    socket.on('close', () => {
      clearInterval(faces);
      deployment.ended.removeEventListener('abort', hangUp);
    });
    socket.on('message', (data, isBinary) => {
      const command = String(data);
      // Binary data is never obeyed, even if its bytes spell a command.
      if (!isBinary && deployment.obey(command)) cameras.commands.push(command);
      else refusals.add('MESSAGE', LINK_PATH, `not a command: ${command}`);
    });
  }

  upgrades.serve(LINK_PATH, (request, socket, head) => {
    const deployment = cameras.joined;
    if (deployment) return sockets.handleUpgrade(request, socket, head, (link) => converse(link, deployment));
    refusals.add('UPGRADE', LINK_PATH, NOT_JOINED);
    socket.destroy();
  });
  // Open links would otherwise outlast the server's closing; terminating them also triggers their
  // close handlers, which stop the timers.
  server.addHook('preClose', async () => {
    for (const socket of sockets.clients) socket.terminate();
  });
}

/**
 * The dash cameras for a browser, which has neither Bluetooth nor a choice of Wi-Fi: those two are plain requests here,
 * and each port of a camera is a path. The link and the video speak a camera's own protocols.
 */
export function serveCameras(
  server: FastifyInstance,
  cameras: Cameras,
  upgrades: Upgrades,
  refusals: RefusalLog,
): void {
  serveRadio(server, cameras);
  serveLink(server, cameras, upgrades, refusals);
  for (const facing of ['driver', 'road'] as const) {
    server.get(VIDEO_PATHS[facing], async (_, reply) => {
      const deployment = cameras.joined;
      // No refusal: the catalogue's viewer asks without knowing whether a camera is there.
      if (!deployment) return reply.code(503).send(NOT_JOINED);
      // From here on the raw response belongs to streamVideo, and Fastify must not send a reply of
      // its own when the handler returns.
      reply.hijack();
      await streamVideo(reply.raw, deployment, facing);
    });
  }

  server.post('/control/camera/pose', async ({ body }, reply) => {
    // The pose is checked before the hotspot, so an unknown name fails as a malformed request even
    // when no camera is joined.
    const { pose } = z.strictObject({ pose: z.string().refine(isPoseName) }).parse(body);
    if (!cameras.joined) return reply.code(409).send({ reason: NOT_JOINED });
    cameras.joined.setPose(pose);
    return {};
  });
  server.get('/control/camera/commands', async () => cameras.commands);
}
