import { playwright } from './playwright';

/** Runs the journeys whose path has one of the words, or all; takes the runner's options too: npm run journeys -- signIn */
export const main = (args: string[]): void => playwright('e2e', args);
