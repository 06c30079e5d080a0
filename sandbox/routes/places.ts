/*
 * Answers two place-search requests from a fixed table: one turns typed text into at most five
 * suggestions, the other turns a suggestion's place_id into a position, name and address. Both
 * read the same list, built once at load, so an id handed out by the first is found by the second.
 * Each request passes through readAsked before any lookup, and a wrong header or query ends there
 * with a thrown Refusal.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { z } from 'zod';
import { PLACES_KEY } from '../buildSettings';
import { readQuery } from '../server/query';
import { Refusal } from '../server/refusal';
import { PLACES } from '../world/fleet/data/places';

const MOST_SUGGESTIONS = 5;

const KNOWN_PLACES = Object.entries(PLACES).flatMap(([state, places]) =>
  Object.entries(places).map(([name, [lat, lng]]) => ({
    place_id: `place-${Buffer.from(name).toString('base64url')}`,
    description: `${name}, ${state}`,
    name,
    location: { lat, lng },
  })),
);

const suggestionQuery = z.strictObject({
  input: z.string(),
  inputtype: z.literal('textquery'),
  key: z.literal(PLACES_KEY),
});

/** Those whose name begins with the text come first. */
function suggest(text: string) {
  // Searches "name, state", so a state matches too: "tex" is found at 8 in "Austin, Texas". The
  // text must already be in lower case.
  const positionIn = ({ description }: { description: string }) => description.toLowerCase().indexOf(text);
  // An empty text is found at 0 in every description, so it has to be ruled out explicitly. The
  // filter also makes a new array, which keeps the sort from reordering KNOWN_PLACES.
  return KNOWN_PLACES.filter((place) => text !== '' && positionIn(place) >= 0)
    .sort((a, b) => positionIn(a) - positionIn(b))
    .slice(0, MOST_SUGGESTIONS)
    .map(({ place_id, description }) => ({ place_id, description }));
}

const detailsQuery = z.strictObject({
  place_id: z.string().min(1),
  fields: z.literal('geometry,name,formatted_address'),
  key: z.literal(PLACES_KEY),
});

function readAsked<Query>(schema: z.ZodType<Query>, { url, headers }: FastifyRequest): Query {
  // Node gives header names in lower case, so this finds the header however the client spelled it.
  if (headers['marsolv-user-token']) throw new Refusal(400, 'the session token is sent to a foreign host');
  const asked = schema.safeParse(readQuery(url));
  if (!asked.success) throw new Refusal(400, asked.error.message);
  return asked.data;
}

/** The maps platform's search for places: an outside service, to which no session may be shown. */
export function servePlaces(server: FastifyInstance): void {
  server.get('/places/maps/api/place/autocomplete/json', async (request) => {
    const predictions = suggest(readAsked(suggestionQuery, request).input.trim().toLowerCase());
    return { predictions, status: predictions.length > 0 ? 'OK' : 'ZERO_RESULTS' };
  });

  server.get('/places/maps/api/place/details/json', async (request) => {
    const { place_id } = readAsked(detailsQuery, request);
    const place = KNOWN_PLACES.find((known) => known.place_id === place_id);
    if (!place) return { status: 'NOT_FOUND' };
    const { location, name, description } = place;
    return { result: { geometry: { location }, name, formatted_address: description }, status: 'OK' };
  });
}
