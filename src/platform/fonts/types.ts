export interface Fonts {
  /** Makes the theme's font families known. */
  declareFonts(): void;
}
