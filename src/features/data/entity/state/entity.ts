/*
 * Keeps fetched entities by id, together with the progress of the latest request. Either request
 * action resets the progress, and the success or failure action ends it. Entities pile up over
 * several answers, while `list` and `currentEntityId` describe the last successful one. The end of
 * the session clears everything.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { sessionEnded } from '@/core/store/sessionEnded';
import type { EntityRecord } from '../types';

export interface EntityState {
  hashedEntities: Record<string, EntityRecord>;
  /** Ids of the last successful answer only. */
  list: string[];
  currentEntityId?: string;
  /** Whose details `gettingDetails` and `error` are about; nobody's after the exchange of a link. */
  requestedEntityId?: string;
  gettingDetails: boolean;
  gotDetails: boolean;
  error: unknown;
}

interface EntityOptions {
  showDriverName?: boolean;
}

/** Told what the exchange gave: nothing when it failed. */
type OnEntity = (entity: EntityRecord | undefined) => void;

/**
 * The callback travels in the payload for whoever handles the action; the reducer ignores it.
 */
export const getEntityDetailsByToken = createAction(
  'entity/GET_ENTITY_DETAILS_BY_TOKEN',
  (token: string, isOrtex = false, onEntity?: OnEntity) => ({ payload: { token, isOrtex, onEntity } }),
);
export const getEntityDetails = createAction(
  'entity/GET_ENTITY_DETAILS',
  (entityId: string, entityType: string, options: EntityOptions = {}) => ({
    payload: { entityId, entityType, options },
  }),
);
export const getEntityDetailsSuccess = createAction(
  'entity/GET_ENTITY_DETAILS_SUCCESS',
  (entities: Record<string, EntityRecord>) => ({ payload: { entities } }),
);
export const getEntityDetailsFailed = createAction('entity/GET_ENTITY_DETAILS_FAILED', (error: unknown) => ({
  payload: { error },
}));

const initialState: EntityState = {
  hashedEntities: {},
  list: [],
  gettingDetails: false,
  gotDetails: false,
  error: null,
};

/**
 * Called without an id for a link, which clears the id of the request before. Stored entities stay
 * readable while the new request runs.
 */
const startRequest = (state: EntityState, entityId?: string) => {
  state.requestedEntityId = entityId;
  state.gettingDetails = true;
  state.gotDetails = false;
  state.error = null;
};

export const entityReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(sessionEnded, () => initialState)
    .addCase(getEntityDetailsByToken, (state) => startRequest(state))
    .addCase(getEntityDetails, (state, { payload }) => startRequest(state, payload.entityId))
    .addCase(getEntityDetailsSuccess, (state, { payload: { entities } }) => {
      state.gettingDetails = false;
      state.gotDetails = true;
      // Merged by id: a newer record replaces the old one whole, and the others stay.
      Object.assign(state.hashedEntities, entities);
      state.list = Object.keys(entities);
      // Undefined after an answer without entities.
      state.currentEntityId = state.list[0];
    })
    .addCase(getEntityDetailsFailed, (state, { payload: { error } }) => {
      state.gettingDetails = false;
      state.gotDetails = false;
      // `requestedEntityId` stays, so a screen can tell whether the error is about its own entity.
      state.error = error;
    }),
);
