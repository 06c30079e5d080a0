import { useKeepAwake as useLibrary } from 'expo-keep-awake';

/** Android rejects the release when its activity has gone. */
export const useKeepAwake = () => useLibrary(undefined, { suppressDeactivateWarnings: true });
