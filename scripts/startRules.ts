import { resolveImport } from './importRules';

/** Imports that are no `import()` and bring more than types. */
const EAGER_IMPORT = /^(?:import|export) (?!type )(?:[^;']*? from )?'([^']+)';/gm;

/** What the first screen has no use for. */
const LATE = [
  /\/screens\/(?!(Splash|Linking|Vehicle|Account)Screen\.tsx$)/,
  /^src\/features\/(onboarding\/\w+|customers\/(payments|visits))\/components\/(?!.*Icon\.tsx$)/,
  /^src\/features\/(monitoring\/(devices|serviceReminders)|fleet\/vehicleComparison)\/components\//,
  /^src\/features\/.*\/components\/.*(Modal|Sheet|Dialog|Popup|Form)\.tsx$/,
  /^src\/platform\/(bluetooth|camera|images|map|payments|wifi)\//,
  /^src\/i18n\/tables\/(?!en\.ts$)/,
  /^(country-region-data|expo-audio|expo-video|leaflet|libphonenumber-js|mqtt|supercluster)\b/,
];

/** Named like dialogs, but they fetch or show something on the first screen, or are small. */
const KEPT = /\/(SubscriptionModal|RefreshListPopup|AboutModal|DetailModal|AccountListModal)\.tsx$/;

/** Lists the imports by which `entry` takes in something that should load when it is first needed. */
export function findEarlyImports(entry: string, sources: ReadonlyMap<string, string>): string[] {
  const files = new Set(sources.keys());
  const reached = new Set([entry]);
  const messages: string[] = [];
  for (const file of reached) {
    for (const [, written = ''] of sources.get(file)?.matchAll(EAGER_IMPORT) ?? []) {
      const imported = resolveImport(file, written, files);
      if (KEPT.test(imported) || !LATE.some((pattern) => pattern.test(imported))) reached.add(imported);
      else messages.push(`${file} imports '${written}': the start holds this file, so load that by import()`);
    }
  }
  return messages;
}
