/*
 * Keeps data sources by key in one map that all importers share: registering a key again replaces
 * its source, and an unknown key gives undefined.
 */
import type { DataSourceDescriptor } from './types';

export function initDataSources() {
  const sources = new Map<string, DataSourceDescriptor>();
  return {
    registerDataSource: (source: DataSourceDescriptor): void => void sources.set(source.key, source),
    getDataSource: (key: string) => sources.get(key),
  };
}

export const { registerDataSource, getDataSource } = initDataSources();
