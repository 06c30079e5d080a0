/** Drops everything in memory and starts the app anew, ignoring the link that it was launched with. */
export type RestartApp = () => void;
