/*
 * Starts one LiveFeed for each region and ties it to the server and the clock. Upgrades on a
 * region's path are handed to its feed, and each move of the region's clock makes the feed
 * publish. What the feed can tell comes from positionTopics, which works out a vehicle's state at
 * the moment of reading.
 */
import type { FastifyInstance } from 'fastify';
import { LiveFeed, type LiveTopics } from '../server/liveFeed';
import type { RefusalLog } from '../server/refusalLog';
import type { Upgrades } from '../server/Upgrades';
import { liveMessageOf } from '../world/fleet/fixRecord';
import { stateAt } from '../world/fleet/states';
import type { RegionWorld } from '../world/regionWorld';

/** The topics on which vehicles tell where they are. */
function positionTopics({ vehicles, clock }: RegionWorld): LiveTopics {
  // Built once at the start, so a vehicle added to the region later would have no topic.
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
  upgrades: Upgrades,
  regions: readonly RegionWorld[],
  refusals: RefusalLog,
): Promise<LiveFeed[]> {
  const feeds: LiveFeed[] = [];
  for (const region of regions) {
    const feed = await LiveFeed.start(positionTopics(region), refusals);
    feeds.push(feed);
    upgrades.serve(`/mqtt/${region.id}/`, (...upgrade) => feed.accept(...upgrade));
    region.clock.onMove(() => feed.publish());
  }

  // Open live connections could hold up the closing of the server, so the feeds stop before it.
  server.addHook('preClose', async () => {
    await Promise.all(feeds.map((feed) => feed.stop()));
  });
  return feeds;
}
