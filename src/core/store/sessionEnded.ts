import { createAction } from '@reduxjs/toolkit';

/** `onSessionEnd` for reducers: state that outlives the screens of a session drops what it knows of the person. */
export const sessionEnded = createAction('session/SESSION_ENDED');
