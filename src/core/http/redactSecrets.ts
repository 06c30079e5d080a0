/** The back end takes session tokens in addresses, which must not leave the phone in a report. */
export const redactSecrets = (text: string): string =>
  text.replace(/(token=)[^&#\s"']*/gi, '$1…').replace(/(getbytoken\/)[^?&#\s"']*/gi, '$1…');
