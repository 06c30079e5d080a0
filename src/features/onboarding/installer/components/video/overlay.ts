export const LIME = '#84cc16';
export const RED = '#ef4444';

/** For what is drawn on a video: above it, and below its reload button. */
export const OVER_VIDEO = { position: 'absolute', zIndex: 100, pointerEvents: 'none' } as const;
