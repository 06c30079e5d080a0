/** The font file of each family that the theme names, to be loaded before the first text is drawn. */
export const fontFiles = {
  'SourceSansPro-Regular': require('@assets/fonts/SourceSansPro-Regular.ttf'),
  'SourceSansPro-SemiBold': require('@assets/fonts/SourceSansPro-SemiBold.ttf'),
  'SourceSansPro-Light': require('@assets/fonts/SourceSansPro-Light.ttf'),
  'SourceSansPro-Bold': require('@assets/fonts/SourceSansPro-Bold.ttf'),
};
