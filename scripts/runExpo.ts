import { bundlerEnvironment } from './bundlerEnvironment';
import { runTool } from './runTool';

/** Runs one of Expo's commands to its end: with `CI` it watches no files and asks no questions. */
export const runExpo = (args: string[], settings: Record<string, string> = {}) =>
  runTool('expo', args, { ...bundlerEnvironment(), ...settings, CI: '1' });
