export const SNACKBAR_SEVERITY = {
  ERROR: 'error',
  SUCCESS: 'success',
  WARNING: 'warning',
  INFO: 'info',
} as const;

export const SNACKBAR_VARIANTS = { FILLED: 'filled', OUTLINED: 'outlined', STANDARD: 'standard' } as const;

type ValueOf<Table> = Table[keyof Table];

/** What workers hand to the snackbar state. */
export interface SnackbarObj {
  open: boolean;
  message: string;
  variant: ValueOf<typeof SNACKBAR_VARIANTS>;
  severity: ValueOf<typeof SNACKBAR_SEVERITY>;
  /** Milliseconds. */
  autoHideDuration: number;
  anchorOrigin: { vertical: 'top' | 'bottom'; horizontal: 'center' | 'right' };
}

export function snackbarMessageGenerator({
  open = true,
  message = 'Snackbar Message!',
  variant = SNACKBAR_VARIANTS.FILLED,
  severity = SNACKBAR_SEVERITY.SUCCESS,
  autoHideDuration = 3000,
  anchorOrigin = { vertical: 'bottom', horizontal: 'center' },
}: Partial<SnackbarObj>): SnackbarObj {
  return { open, message, variant, severity, autoHideDuration, anchorOrigin };
}
