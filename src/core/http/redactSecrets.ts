/** Addresses carry session tokens, and a signed one is a credential itself: neither may leave the phone in a report. */
export const redactSecrets = (text: string): string =>
  text
    .replace(/\?[^#\s"']*/g, (query) => (/signature=/i.test(query) ? '?…' : query))
    .replace(/(token=)[^&#\s"']*/gi, '$1…')
    .replace(/(getbytoken\/)[^?&#\s"']*/gi, '$1…');
