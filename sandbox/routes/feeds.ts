import type { FastifyInstance } from 'fastify';
import { LiveFeed, type LiveTopics } from '../server/liveFeed';
import type { RefusalLog } from '../server/refusalLog';
import { liveMessageOf } from '../world/fleet/fixRecord';
import { stateAt } from '../world/fleet/states';
import type { RegionWorld } from '../world/regionWorld';

/** The topics on which vehicles tell where they are. */
function positionTopics({ vehicles, clock }: RegionWorld): LiveTopics {
  const byTopic = new Map(vehicles.map((vehicle) => [`live/${vehicle.id}/vehicle_loc_data`, vehicle]));
  return {
    has: (topic) => byTopic.has(topic),
    read: (topic) => {
      const vehicle = byTopic.get(topic);
      return vehicle && liveMessageOf(vehicle, stateAt(vehicle, clock.now()).report);
    },
  };
}

/** A broker for each region, at "/mqtt/in/" and so on. */
export async function serveFeeds(
  server: FastifyInstance,
  regions: readonly RegionWorld[],
  refusals: RefusalLog,
): Promise<LiveFeed[]> {
  const feeds = new Map<string, LiveFeed>();
  for (const region of regions) {
    const feed = await LiveFeed.start(positionTopics(region), refusals);
    feeds.set(`/mqtt/${region.id}/`, feed);
    region.clock.onMove(() => feed.publish());
  }

  server.server.on('upgrade', (request, socket, head) => {
    const feed = feeds.get(request.url ?? '');
    if (feed) {
      feed.accept(request, socket, head);
      return;
    }
    refusals.add('UPGRADE', request.url ?? '', 'unknown path');
    socket.destroy();
  });
  server.addHook('preClose', async () => {
    await Promise.all([...feeds.values()].map((feed) => feed.stop()));
  });
  return [...feeds.values()];
}
