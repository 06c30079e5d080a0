import { useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import type { EntityDetails, EntityRecord } from '../types';

const NO_ENTITY: Partial<EntityRecord> = {};

interface Selection {
  /** The first entity of the last answer when absent. */
  entityId?: string;
}

const selectEntity = ({ entity }: AppState, entityId = entity?.list[0]) =>
  entityId === undefined ? undefined : entity?.hashedEntities[entityId];

/** A stored entity, its details when they are asked for by key, or an empty record while it isn't there. */
export function useEntity(selection: Selection & { key: 'entity_details' }): EntityDetails;
export function useEntity(selection?: Selection): Partial<EntityRecord>;
export function useEntity({ entityId, key }: Selection & { key?: 'entity_details' } = {}) {
  return useSelector((state: AppState) => {
    const entity = selectEntity(state, entityId);
    return (key && entity ? entity[key] : entity) ?? NO_ENTITY;
  });
}
