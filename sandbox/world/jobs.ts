import type { Clock } from './clock';
import type { ObjectStore, StoredObject } from './objectStore';
import type { Secrets } from './secrets';

const FILE_DURATION = 3000;

/** A job's result as the back end tells it; `origin` is the host of addresses. */
type Tell = (origin: string) => object;

export interface JobStage {
  /** Milliseconds from the job's start until it reaches this stage. */
  after: number;
  tell: Tell;
  /** What reaching it changes in the world. */
  effect?: () => void;
}

interface Job {
  personId: string;
  tell: Tell;
}

/** Work that goes on in the background, in stages on the world's clock. */
export class Jobs {
  private readonly jobs = new Map<string, Job>();
  private coming: (JobStage & { job: Job; dueAt: number })[] = [];

  constructor(
    private readonly clock: Clock,
    private readonly secrets: Secrets,
    private readonly objects: ObjectStore,
  ) {}

  /** Gives the job's id. Until its first stage it tells nothing. */
  start(personId: string, stages: readonly JobStage[]): string {
    const id = this.secrets.token('job').slice(0, 16);
    const job = { personId, tell: () => ({}) };
    this.jobs.set(id, job);
    const now = this.clock.now();
    this.coming.push(...stages.map((stage) => ({ ...stage, job, dueAt: now + stage.after })));
    return id;
  }

  /** The stage at which a job has left a file. */
  leaveFile(fileName: string, content: StoredObject): JobStage {
    const file = `jobs/${this.secrets.token('file').slice(0, 16)}/${fileName}`;
    return {
      after: FILE_DURATION,
      effect: () => this.objects.put(file, content),
      tell: (origin) => ({ download_link: origin + this.objects.presign('GET', file) }),
    };
  }

  /** Takes the jobs through the stages that are due, whether or not anybody asks after them. */
  catchUp(): void {
    const now = this.clock.now();
    const due = this.coming.filter(({ dueAt }) => dueAt <= now);
    this.coming = this.coming.filter(({ dueAt }) => dueAt > now);
    for (const { job, tell, effect } of due.sort((one, other) => one.dueAt - other.dueAt)) {
      effect?.();
      job.tell = tell;
    }
  }

  resultOf(personId: string, id: string, origin: string): object | undefined {
    const job = this.jobs.get(id);
    return job?.personId === personId ? job.tell(origin) : undefined;
  }
}
