import { MODELS, type Spec } from './fleet/data/models';
import type { Vehicle } from './fleet/vehicles';

/** One that people have registered has only the fields that they gave it. */
export type SpecRecord = Pick<Spec, 'id' | 'model' | 'vehicle_type'> & {
  manufacturer: string;
  fuel?: { type: string };
  [field: string]: unknown;
};

interface SpecChange {
  vehicle_id: string;
  spec_id: string;
  did_attach: boolean;
  user: { email: string };
  timestamp: number;
}

/** A region's specifications, and which vehicle names which. No change here alters how a vehicle drives. */
export class Specifications {
  /** The one changed longest ago comes first. */
  private readonly byId = new Map<string, SpecRecord>(
    Object.values(MODELS).map(({ spec }) => [spec.id, { ...spec }]),
  );
  /** The oldest first. */
  readonly changes: SpecChange[] = [];

  get all(): SpecRecord[] {
    return [...this.byId.values()];
  }

  find(id = ''): SpecRecord | undefined {
    return this.byId.get(id);
  }

  nextId(): string {
    return `71${String(this.byId.size).padStart(16, '0')}`;
  }

  save(spec: SpecRecord): SpecRecord {
    this.byId.delete(spec.id);
    this.byId.set(spec.id, spec);
    return spec;
  }

  /** None once it has been detached. */
  idOn(vehicle: Vehicle): string | undefined {
    const change = this.changes.findLast(({ vehicle_id }) => vehicle_id === vehicle.id);
    if (!change) return vehicle.spec.id;
    return change.did_attach ? change.spec_id : undefined;
  }
}
