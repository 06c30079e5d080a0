/*
 * Maps a map's identifier to the address of its archive, and downloads and unpacks one such
 * archive. The address goes in as a list of one, so the document comes back in a list too.
 */
import { ASSETS_URL } from '@/core/env/constants';
import { decompressorGenerator } from '@/core/files/inflate';
import { fetchDataFromUrls } from '@/core/http/fetchDataFromUrls';
import type { Topology } from '../state/topoJson';

export const identifierUrlMapper: ReadonlyMap<string, string> = new Map([
  ['india-states', `${ASSETS_URL}topo-json/India/india-states.tar.gz`],
  ['india-districts', `${ASSETS_URL}topo-json/India/india-districts.tar.gz`],
]);

/** Each file is a packed archive of one document. */
export const fetchTopoJson = ({ url, signal }: { url: string; signal?: AbortSignal }) =>
  fetchDataFromUrls<Topology>([url], { decompressor: decompressorGenerator('{'), raw: true, signal });
