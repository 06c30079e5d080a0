import { DAY } from './calendar';
import { type Fault, faultsAt } from './faults';
import { type CheckUp, checkUpAt } from './health';
import type { Segment } from './segments';
import { stateAt, type VehicleState } from './states';
import { backFrom } from './timeline';
import type { Vehicle } from './vehicles';

/**
 * A vehicle at a moment. Filters, orders and records all read it here, so they agree; and each fact is worked out only
 * when somebody asks, since a page needs few of them about most of a fleet.
 */
export class Sighting {
  private knownState?: VehicleState;
  private knownHealth?: { faults: Fault[]; checkUp?: CheckUp; score: number };

  constructor(
    readonly vehicle: Vehicle,
    readonly time: number,
  ) {}

  get state(): VehicleState {
    this.knownState ??= stateAt(this.vehicle, this.time);
    return this.knownState;
  }

  /** What it did when it was last heard from. */
  get segment(): Segment {
    return backFrom(this.vehicle, this.state.report.time).next().value;
  }

  /** The score is that of the worst live fault code or finding. */
  get health() {
    if (!this.knownHealth) {
      const faults = faultsAt(this.vehicle, this.state.report.time);
      const checkUp = checkUpAt(this.vehicle, this.state.report.time);
      const score = Math.max(
        0,
        ...faults.filter(({ cleared }) => this.time < cleared).map(({ info }) => info.severity_level),
        ...(checkUp?.findings ?? []).map(({ severity }) => severity),
      );
      this.knownHealth = { faults, checkUp, score };
    }
    return this.knownHealth;
  }

  /** Only diesel engines have a particulate filter. One with a minor issue has filled up further by the day after its check-up. */
  get sootStatus(): number | undefined {
    const filter = this.health.checkUp?.findings.find(({ check }) => check.key === 'dpf');
    return filter?.severity === 1 && this.state.report.time > filter.time + DAY ? 2 : filter?.severity;
  }

  get isOnline(): boolean {
    return this.state.status !== 'OUT_OF_NETWORK' && this.state.status !== 'OFFLINE';
  }

  get connection(): string {
    if (!this.isOnline) return 'Disconnected';
    return this.vehicle.lacksExternalPower ? 'No External Power' : 'Connected';
  }
}
