/** Addresses carry tokens and keys, and a signed one is a credential itself: none may leave the phone in a report. */
export const redactSecrets = (text: string): string =>
  text
    .replace(/\?[^#\s"']*/g, (query) => (/signature=/i.test(query) ? '?…' : query))
    .replace(/(token=|[?&]key=)[^&#\s"']*/gi, '$1…')
    .replace(/(getbytoken\/)[^?&#\s"']*/gi, '$1…');
