/** What a module's constants are, and what its functions answer. */
export type Answers = Record<string, unknown>;

/** Takes note of a call that nothing answers. */
export type NoteUnanswered = (call: string) => void;

/** Modules that are called all the time, and whose callers do best with no answer at all. */
const SILENT =
  /^(Fabric|NativeAnimated(Turbo)?Module|Native\w+Cxx|RNGestureHandlerModule|RNSentry|Reanimated|StatusBarManager|Worklets)\./;

/** Serves a caller that awaits a result and looks into it as well as one that ends a subscription. */
const createEmptyAnswer = () => Object.assign(Promise.resolve({}), { remove() {} });

/** Serves as a function and as a class, whose objects again take any call. */
function createUnanswered(call: string, noteUnanswered: NoteUnanswered) {
  function unanswered() {
    if (new.target || SILENT.test(call)) return undefined;
    noteUnanswered(call);
    return createEmptyAnswer();
  }
  unanswered.prototype = Object.create(createModule(call, {}, noteUnanswered));
  return unanswered;
}

/** A native module that has the given members; any other is a function that does no harm. */
export function createModule(name: string, answers: Answers, noteUnanswered: NoteUnanswered): object {
  const members: Answers = { getConstants: () => answers, ...answers };
  return new Proxy(members, {
    get(_, key) {
      // Who finds a `then` takes the module for a promise.
      if (typeof key === 'symbol' || key === 'then') return undefined;
      if (!(key in members)) members[key] = createUnanswered(`${name}.${key}`, noteUnanswered);
      return members[key];
    },
  });
}

/**
 * The native modules by name; those without a row have no answers, those with `null` are missing. So is one that no
 * library registers: whoever can't do without it fails, as on a phone.
 */
export function createModules(
  registered: ReadonlySet<string>,
  table: Record<string, Answers | null>,
  noteUnanswered: NoteUnanswered,
) {
  const modules: Record<string, object | null> = {};
  return new Proxy(modules, {
    get(_, name) {
      if (typeof name === 'symbol') return undefined;
      if (table[name] === null || !registered.has(name)) return null;
      modules[name] ??= createModule(name, table[name] ?? {}, noteUnanswered);
      return modules[name];
    },
  });
}
