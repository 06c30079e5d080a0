import type { FastifyInstance } from 'fastify';
import { z } from 'zod';
import { PLACES_KEY } from '../buildSettings';
import { readQuery } from '../server/query';
import { Refusal } from '../server/refusal';
import { PLACES } from '../world/fleet/data/places';

const MOST_SUGGESTIONS = 5;

const KNOWN_PLACES = Object.entries(PLACES).flatMap(([state, places]) =>
  Object.keys(places).map((name) => ({
    place_id: `place-${Buffer.from(name).toString('base64url')}`,
    description: `${name}, ${state}`,
  })),
);

const suggestionQuery = z.strictObject({
  input: z.string(),
  inputtype: z.literal('textquery'),
  key: z.literal(PLACES_KEY),
});

/** Those whose name begins with the text come first. */
function suggest(text: string) {
  const positionIn = ({ description }: { description: string }) => description.toLowerCase().indexOf(text);
  return KNOWN_PLACES.filter((place) => text !== '' && positionIn(place) >= 0)
    .sort((a, b) => positionIn(a) - positionIn(b))
    .slice(0, MOST_SUGGESTIONS);
}

/** The maps platform's search for places: an outside service, to which no session may be shown. */
export function servePlaces(server: FastifyInstance): void {
  server.get('/places/maps/api/place/autocomplete/json', async ({ url, headers }) => {
    if (headers['marsolv-user-token']) throw new Refusal(400, 'the session token is sent to a foreign host');
    const { data, error } = suggestionQuery.safeParse(readQuery(url));
    if (!data) throw new Refusal(400, error.message);
    const predictions = suggest(data.input.trim().toLowerCase());
    return { predictions, status: predictions.length > 0 ? 'OK' : 'ZERO_RESULTS' };
  });
}
