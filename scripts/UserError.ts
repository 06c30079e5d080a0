/** A failure that the person at the keyboard can mend: its message says in one line what to do. */
export class UserError extends Error {
  override name = 'UserError';
}
