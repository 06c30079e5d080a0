/** Shapes rise from the bottom when a chart appears. */
export const GROWTH = {
  transformOrigin: 'bottom',
  animationName: { from: { transform: [{ scaleY: 0 }] } },
  animationDuration: 300,
  animationTimingFunction: 'linear',
} as const;
