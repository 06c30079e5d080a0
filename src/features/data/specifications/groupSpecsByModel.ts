import type { ReceivedSpecification } from '@/core/records/specification';

interface ModelGroup extends ReceivedSpecification {
  /** The model in lower case. */
  f: string;
  specIds: string[];
}

/** Keeps the first specification of each model, with the ids of all of that model. Those without one form a group too. */
export function groupSpecsByModel<Answer extends { specs?: ReceivedSpecification[] }>(answer: Answer) {
  const groups = new Map<string, ModelGroup>();
  for (const spec of answer.specs ?? []) {
    const f = String(spec.model ?? '').toLowerCase();
    const group = groups.get(f) ?? { ...spec, f, specIds: [] };
    group.specIds.push(spec.id);
    groups.set(f, group);
  }
  return { ...answer, specs: [...groups.values()] };
}
