/** The settings that this build was made with: phone builds carry them, the browser gets them with its page. */
export type BuildSettings = Readonly<Record<string, string | undefined>>;
