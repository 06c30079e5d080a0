import { HOUR } from './calendar';
import type { Gauges } from './gauges';
import type { Leg } from './rotas';
import { type Activity, type Segment, type Signal, TRAITS } from './segments';
import { fuelFor } from './tanks';
import type { Vehicle } from './vehicles';

interface Beginning {
  time: number;
  gauges: Gauges;
  /** The vehicle stands where this leg begins. */
  leg: Leg;
}

interface Change {
  /** Where the vehicle goes meanwhile. */
  toKm?: number;
  /** What comes into the tank, or out of it if negative. */
  fuel?: number;
  adblue?: number;
  /** How much the engine burns, against what is usual. */
  thirst?: number;
}

/** Puts one segment after the other: each begins at the time and place, and with the gauges, that the last one left. */
export class TimelineWriter {
  readonly segments: Segment[] = [];
  private time: number;
  private gauges: Gauges;
  private leg: Leg;
  private km: number;

  constructor(
    private readonly vehicle: Vehicle,
    { time, gauges, leg }: Beginning,
    private readonly signalIn: (activity: Activity, index: number) => Signal,
  ) {
    this.time = time;
    this.gauges = gauges;
    this.leg = leg;
    this.km = leg.fromKm;
  }

  get levels(): Pick<Gauges, 'fuel' | 'adblue'> {
    return this.gauges;
  }

  setOut(leg: Leg): void {
    this.leg = leg;
    this.km = leg.fromKm;
  }

  spend(
    activity: Activity,
    hours: number,
    { toKm = this.km, fuel = 0, adblue = 0, thirst = 1 }: Change = {},
  ): void {
    const { vehicle, gauges } = this;
    const km = Math.abs(toKm - this.km);
    const engineHours = TRAITS[activity].runsEngine ? hours : 0;
    const used = thirst * fuelFor(vehicle, { loadedKm: km * this.leg.load, hours: engineHours });
    this.write(activity, this.time + hours * HOUR, toKm, {
      odometer: gauges.odometer + km,
      engineHours: gauges.engineHours + engineHours,
      fuel: gauges.fuel + fuel - used,
      adblue: vehicle.adblueTank ? gauges.adblue + adblue - used * vehicle.adblueTank.share : 0,
    });
  }

  parkUntil(end: number): void {
    this.write('parked', end, this.km, this.gauges);
  }

  private write(activity: Activity, exactEnd: number, toKm: number, after: Gauges): void {
    const start = Math.round(this.time);
    const end = Math.round(exactEnd);
    if (end > start) {
      this.segments.push({
        activity,
        start,
        end,
        road: this.leg.road,
        fromKm: this.km,
        toKm,
        isReturning: this.leg.toKm < this.leg.fromKm,
        before: this.gauges,
        after,
        signal: this.signalIn(activity, this.segments.length),
      });
    }
    this.time = exactEnd;
    this.km = toKm;
    this.gauges = after;
  }
}
