import { Widget } from './Widget';

/** Use `Widget`: the engine itself empties a record whose filters change. This file is about to go. */
export const ReportWidget = Widget;
