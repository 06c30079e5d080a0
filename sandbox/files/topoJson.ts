import { deflateSync, gzipSync } from 'node:zlib';
import { PLACES, type Point } from '../world/fleet/data/places';
import { tarArchive } from './tarArchive';

const position = ([lat, lng]: Point) => [lng, lat];

function archiveOf(name: string, geometries: object[]): Buffer {
  const objects = { [name]: { type: 'GeometryCollection', geometries } };
  return tarArchive(`${name}.json`, JSON.stringify({ type: 'Topology', objects, arcs: [] }));
}

/** The sandbox knows no borders: a state is its places, and a district one of them. */
const states = Object.entries(PLACES).map(([name, places]) => ({
  type: 'MultiPoint',
  coordinates: Object.values(places).map(position),
  properties: { name },
}));

const districts = Object.entries(PLACES).flatMap(([state, places]) =>
  Object.entries(places).map(([name, point]) => ({
    type: 'Point',
    coordinates: position(point),
    properties: { name, state },
  })),
);

/** By path on the asset host. Files of that host are packed both ways, whatever their names say. */
export const TOPO_JSON_FILES = {
  'topo-json/India/india-states.tar.gz': () => gzipSync(archiveOf('india-states', states)),
  'topo-json/India/india-districts.tar.gz': () => deflateSync(archiveOf('india-districts', districts)),
};
