import type { Clock } from './clock';
import { remindersOf } from './fleet/reminders';
import type { Vehicle } from './fleet/vehicles';

type Owned<Fields> = Fields & { _id: string; account_id: string };

/** Records of one kind, each of which belongs to an account. */
class Register<Fields extends object> {
  private records: Owned<Fields>[] = [];
  private added = 0;

  constructor(private readonly kind: string) {}

  add(accountId: string, fields: Fields): Owned<Fields> {
    this.added += 1;
    const record = { ...fields, _id: `${this.kind}-${this.added}`, account_id: accountId };
    this.records.push(record);
    return record;
  }

  of(accountId: string): Owned<Fields>[] {
    return this.records.filter(({ account_id }) => account_id === accountId);
  }

  find(accountId: string, id: string | undefined): Owned<Fields> | undefined {
    return this.of(accountId).find(({ _id }) => _id === id);
  }

  remove(ids: readonly string[]): void {
    this.records = this.records.filter(({ _id }) => !ids.includes(_id));
  }
}

export interface Program {
  name: string;
  description?: string;
  entity_type: 'vehicle' | 'genset';
  task_ids: string[];
  /** E-mail addresses. */
  subscribers: string[];
}

/** The services that people have logged, and the tasks and programs that accounts have defined. */
export class Maintenance {
  readonly tasks = new Register<{ name: string; description?: string }>('task');
  readonly programs = new Register<Program>('program');
  /** By the id of the reminder that each completed. */
  readonly logs = new Map<string, object>();

  constructor(private readonly clock: Clock) {}

  remindersOf(vehicle: Vehicle) {
    return remindersOf(vehicle, this.clock.now(), (id) => this.logs.has(id));
  }
}
