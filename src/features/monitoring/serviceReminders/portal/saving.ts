import type { Action } from '@reduxjs/toolkit';
import { pathHistory } from '@/core/shared/pathHistory';
import type { Run } from '@/core/store/workers';
import { setSnackbarObj } from '@/features/services/uiState/state/snackbar';
import { SNACKBAR_SEVERITY, type SnackbarObj, snackbarMessageGenerator } from '@/ui/controls/snackbarMessage';

export const notice = (message: string, severity: SnackbarObj['severity'] = SNACKBAR_SEVERITY.SUCCESS) =>
  setSnackbarObj(
    snackbarMessageGenerator({
      message,
      severity,
      autoHideDuration: 5000,
      anchorOrigin: { vertical: 'bottom', horizontal: 'right' },
    }),
  );

/** An action to dispatch, or a path to push. */
type Step = Action | { path: string };

/** Saves a program or a task, and takes the steps that `save` gives in their order. */
export async function runSave(
  { dispatch, isOver }: Run,
  toFailure: (error: unknown) => Action,
  save: () => Promise<Step[]>,
) {
  const steps = await save().catch((failure): Step[] => [
    notice('Something went wrong', SNACKBAR_SEVERITY.ERROR),
    toFailure(failure),
  ]);
  for (const step of steps) {
    if ('type' in step) dispatch(step);
    else if (!isOver()) pathHistory.push(step.path);
  }
}
