/**
 * The state of all features. Each feature adds its own keys:
 *
 *     declare module '@/core/store/appState' {
 *       interface AppState { fuel?: FuelState }
 *     }
 *
 * A key is optional, since it exists only while a screen that needs the feature is mounted.
 */
// biome-ignore lint/suspicious/noEmptyInterface: features fill it by declaration merging
export interface AppState {}
