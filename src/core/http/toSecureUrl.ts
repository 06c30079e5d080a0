/** The address carries the session's token. Only a back end on this very machine may speak plain HTTP. */
export const toSecureUrl = (url: string) => url.replace(/^http:\/\/(?!localhost[:/])/, 'https://');
