import type { Fonts } from './types';

const FILES = {
  'SourceSansPro-Regular': require('@assets/fonts/SourceSansPro-Regular.ttf'),
  'SourceSansPro-SemiBold': require('@assets/fonts/SourceSansPro-SemiBold.ttf'),
  'SourceSansPro-Light': require('@assets/fonts/SourceSansPro-Light.ttf'),
  'SourceSansPro-Bold': require('@assets/fonts/SourceSansPro-Bold.ttf'),
};

/** As plain rules, by which the browser fetches a file with its first text: a font loader would delay the start. */
export const declareFonts: Fonts['declareFonts'] = () => {
  const sheet = document.createElement('style');
  const rules = Object.entries(FILES).map(
    ([family, file]) => `@font-face { font-family: ${family}; src: url(${file}) }`,
  );
  sheet.textContent = rules.join('\n');
  document.head.append(sheet);
};
