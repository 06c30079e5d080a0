import { NoAnswerError } from './envelope';
import { WAIT_LIMIT } from './limits';

/** For what a person waits for and has no limit of its own: they would wait for ever when it hangs. */
export const withinLimit = <Found>(lookUp: Promise<Found>) =>
  new Promise<Found>((resolve, reject) => {
    const timer = setTimeout(() => reject(new NoAnswerError()), WAIT_LIMIT);
    lookUp.then(resolve, reject).finally(() => clearTimeout(timer));
  });
