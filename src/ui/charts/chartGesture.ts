/**
 * Completes the settings of a chart's gesture: its callbacks set state, so they run beside React. In a browser new
 * settings wipe out the `touchAction` of the detector, and without one the chart would hold its page still.
 */
export const chartGesture = <Config extends object>(
  touchAction: 'pan-y' | 'manipulation',
  config: Config,
): Config => ({
  ...config,
  disableReanimated: true,
  touchAction,
});
