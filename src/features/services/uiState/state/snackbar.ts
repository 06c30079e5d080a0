import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { SNACKBAR_VARIANTS, type SnackbarObj } from '@/ui/controls/snackbarMessage';

export type SnackbarState = Partial<SnackbarObj>;

const initialState: SnackbarState = { open: false, variant: SNACKBAR_VARIANTS.FILLED };

const snackbar = createSlice({
  name: MODULE_IDS.SNACKBAR_MODULE,
  initialState,
  reducers: {
    setSnackbarObj: (state, { payload }: PayloadAction<SnackbarState>) => ({
      open: payload.open,
      message: payload.message,
      variant: payload.variant,
      severity: payload.severity,
      autoHideDuration: payload.autoHideDuration || state.autoHideDuration,
      anchorOrigin: payload.anchorOrigin ?? state.anchorOrigin,
    }),
    closeSnackbar(state) {
      state.open = false;
    },
    closeAndResetSnackbar: () => initialState,
  },
});

/**
 * Reaches nobody in the app: only the operator's web portal mounts this reducer. A worker that copies a dispatch of it
 * fails silently; use `showSnackbar`.
 */
export const { setSnackbarObj, closeSnackbar, closeAndResetSnackbar } = snackbar.actions;
export const snackbarReducer = snackbar.reducer;
