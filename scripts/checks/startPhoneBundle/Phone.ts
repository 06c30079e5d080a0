import { setTimeout as pause } from 'node:timers/promises';
import { createContext, runInContext } from 'node:vm';
import type { Bundle } from './Bundle';
import { createExpo } from './createExpo';
import { createModule, type NoteUnanswered } from './createModule';
import { createNativeModules } from './createNativeModules';
import { createNitro } from './createNitro';
import { listNativeNames } from './listNativeNames';
import { REMOVE_MISSING_BUILT_INS } from './missingBuiltIns';
import { readCrashReport } from './readCrashReport';
import { Screen } from './Screen';

/** The parts of React Native that native code calls, by name. */
interface CallableModules {
  AppRegistry?: () => { runApplication(name: string, parameters: object): void };
  RCTDeviceEventEmitter?: () => { emit(event: string, payload: unknown): void };
}

/** Stand for the copies of the app's values that the animations' thread gets. */
const COPIES = Object.fromEntries(
  [
    'createSerializableArray',
    'createSerializableArrayBuffer',
    'createSerializableArrayBufferView',
    'createSerializableBigInt',
    'createSerializableBoolean',
    'createSerializableError',
    'createSerializableHostObject',
    'createSerializableImport',
    'createSerializableLEGACY',
    'createSerializableMap',
    'createSerializableNonWorkletFunction',
    'createSerializableNull',
    'createSerializableNumber',
    'createSerializableObject',
    'createSerializableRegExp',
    'createSerializableSet',
    'createSerializableString',
    'createSerializableTurboModuleLike',
    'createSerializableUndefined',
    'createSerializableWorklet',
    'createShareable',
    'createSynchronizable',
  ].map((name) => [name, () => ({})]),
);

/** Describes any view of the older kind, which React Native asks the native side about. */
const LEGACY_VIEW = {
  NativeProps: {},
  Commands: {},
  Constants: {},
  bubblingEventTypes: {},
  directEventTypes: {},
};
/** So long without an answer from the back end means that the screen has what it asked for. */
const QUIET = 1000;
const LONGEST_TALK = 15_000;

/** Runs a bundle as a phone would, with made-up native code below it. */
export class Phone {
  readonly screen = new Screen();
  /** Native functions that were called and that nothing here answers, the latest last. */
  readonly unanswered = new Set<string>();
  readonly faults: unknown[] = [];
  readonly firstFault: Promise<void>;
  noteFault: (fault: unknown) => void = () => {};
  private readonly callable: CallableModules = {};
  private readonly context: object;
  private answers = 0;

  constructor(platform: 'android' | 'ios', settings: Record<string, string>) {
    this.firstFault = new Promise((resolve) => {
      this.noteFault = (fault) => {
        this.faults.push(fault);
        resolve();
      };
    });
    // What the app's timers throw and its promises leave uncaught ends up here.
    process.on('uncaughtException', this.noteFault).on('unhandledRejection', this.noteFault);

    const noteUnanswered: NoteUnanswered = (call) => {
      this.unanswered.delete(call);
      this.unanswered.add(call);
    };
    const emit = (event: string, payload: unknown) => {
      if (event === 'didCompleteNetworkResponse') this.answers += 1;
      this.callable.RCTDeviceEventEmitter?.().emit(event, payload);
    };
    // Errors that the app catches and reports show up nowhere else.
    const noteReport = (envelope: string) => readCrashReport(envelope).forEach(this.noteFault);

    const registered = listNativeNames(platform);
    this.context = createContext({
      console: { ...console, log() {}, info() {}, debug() {}, warn() {}, error() {} },
      setTimeout,
      clearTimeout,
      setInterval,
      clearInterval,
      setImmediate,
      clearImmediate,
      queueMicrotask,
      requestAnimationFrame: (draw: (time: number) => void) => setTimeout(() => draw(performance.now()), 16),
      cancelAnimationFrame: clearTimeout,
      TextDecoder,
      TextEncoder,
      atob,
      btoa,
      performance,
      nativePerformanceNow: () => performance.now(),
      nativeFabricUIManager: createModule('Fabric', this.screen.fabric, noteUnanswered),
      ...createNativeModules(registered, platform, emit, noteUnanswered, noteReport),
      __workletsModuleProxy: createModule('Worklets', COPIES, noteUnanswered),
      __reanimatedModuleProxy: createModule('Reanimated', {}, noteUnanswered),
      expo: createExpo(registered, settings, noteUnanswered),
      NitroModulesProxy: createNitro(registered, noteUnanswered),
      RN$Bridgeless: true,
      RN$LegacyInterop_UIManager_getConstants: () => ({}),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({ ...LEGACY_VIEW }),
      __nativeComponentRegistry__hasComponent: () => true,
      RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
      RN$registerCallableModule: (name: keyof CallableModules, load: () => never) => {
        this.callable[name] = load;
      },
      RN$handleException: (error: unknown) => {
        this.noteFault(error);
        return true;
      },
    });
    runInContext('globalThis.global = globalThis', this.context);
    runInContext(REMOVE_MISSING_BUILT_INS, this.context);
  }

  /** Runs the bundle and opens the root component that the generated native projects name. */
  start(bundle: Bundle): void {
    runInContext(bundle.code, this.context, { filename: bundle.name });
    if (!this.callable.AppRegistry) throw new Error('The bundle ran without loading React Native.');
    this.callable.AppRegistry().runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });
  }

  async waitForAnswers(): Promise<void> {
    for (let seen = -1, waited = 0; seen !== this.answers && waited < LONGEST_TALK; waited += QUIET) {
      seen = this.answers;
      await pause(QUIET);
    }
  }

  /** Runs modules that the app would run only when a screen first needs them. */
  load(modules: number[]): void {
    for (const id of modules) runInContext(`__r(${id})`, this.context);
  }
}
