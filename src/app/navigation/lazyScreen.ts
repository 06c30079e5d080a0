import { type ComponentType, lazy } from 'react';

/** A screen whose code loads when it is first opened; its navigator lays it out with `ScreenLayout`. */
export const lazyScreen = <Name extends string>(
  name: Name,
  load: () => Promise<Record<Name, ComponentType>>,
): ComponentType => lazy(async () => ({ default: (await load())[name] as ComponentType }));
