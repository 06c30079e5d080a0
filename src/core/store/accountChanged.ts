import { createAction } from '@reduxjs/toolkit';

/** The person works in another account now, or in none: state that belongs to an account drops it. */
export const accountChanged = createAction<{ accountId: string | null }>('session/ACCOUNT_CHANGED');
