export interface SplashScreen {
  /** Keeps the system's splash screen up until `hideSplashScreen`. */
  keepSplashScreen(): void;
  hideSplashScreen(): void;
}
