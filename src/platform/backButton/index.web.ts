import { onDelivery } from '@/platform/browser/platformDouble';
import type { BackButton } from './types';

/** In the order in which they are asked. */
let listeners: (() => unknown)[] = [];

const remover = (listener: () => unknown) => () => {
  listeners = listeners.filter((other) => other !== listener);
};

export const onBackButton: BackButton['onBackButton'] = (listener) => {
  listeners = [listener, ...listeners];
  return remover(listener);
};

export const onDeclinedBackButton: BackButton['onDeclinedBackButton'] = (goBack) => {
  listeners = [...listeners, goBack];
  return remover(goBack);
};

onDelivery('backKey', () => listeners.some((listener) => listener() !== false));
