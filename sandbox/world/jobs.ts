import type { Clock } from './clock';
import type { ObjectStore, StoredObject } from './objectStore';
import type { Secrets } from './secrets';

const DURATION = 3000;

interface Job {
  personId: string;
  doneAt: number;
  file: string;
}

/** Work that goes on in the background and leaves a file. */
export class Jobs {
  private readonly jobs = new Map<string, Job>();

  constructor(
    private readonly clock: Clock,
    private readonly secrets: Secrets,
    private readonly objects: ObjectStore,
  ) {}

  start(personId: string, fileName: string, result: StoredObject): string {
    const id = this.secrets.token('job').slice(0, 16);
    const file = `jobs/${id}/${fileName}`;
    this.objects.put(file, result);
    this.jobs.set(id, { personId, doneAt: this.clock.now() + DURATION, file });
    return id;
  }

  /** Where a person's job left its file, without the host; the address is missing while the job runs. */
  resultOf(personId: string, id: string): { address?: string } | undefined {
    const job = this.jobs.get(id);
    if (job?.personId !== personId) return undefined;
    return job.doneAt > this.clock.now() ? {} : { address: this.objects.presign('GET', job.file) };
  }
}
