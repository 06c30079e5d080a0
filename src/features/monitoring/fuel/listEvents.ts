import type { TankEvent } from './types';

/** The events of a type, the newest first. Only gas vehicles have a list of ventings, and there a theft is one too. */
export const listEvents = (events: readonly TankEvent[] | undefined, type: string): TankEvent[] =>
  (events ?? [])
    .map((event) =>
      type === 'venting' && event.type === 'fuel_chori' ? { ...event, type, alert_type: type } : event,
    )
    .filter((event) => event.type === type)
    .reverse();

export function getText(type: string): string {
  if (type === 'fuel_sensor_open') return 'no level sensor malfunctions within selected time range';
  const kinds = type === 'venting' ? 'ventings' : type.endsWith('_chori') ? 'thefts' : 'fillings';
  return `no ${kinds} available within selected time range`;
}
