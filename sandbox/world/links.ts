import { type Alert, alertsBetween, findAlert } from './fleet/alerts';
import { DAY } from './fleet/calendar';
import type { Vehicle } from './fleet/vehicles';
import type { Secrets } from './secrets';

/** What a link can point at. */
export const LINK_TARGETS = ['alert', 'fault', 'health'] as const;
type LinkTarget = (typeof LINK_TARGETS)[number];

const MONTH = 30 * DAY;

const targetOf = ({ fault, finding }: Alert): LinkTarget => {
  if (fault) return 'fault';
  return finding ? 'health' : 'alert';
};

/** The links that people got by text message before the sandbox started, one for each target. */
export class Links {
  constructor(
    private readonly secrets: Secrets,
    private readonly vehicles: readonly Vehicle[],
    private readonly sentAt: number,
  ) {}

  /** The token ends in "==", which a link has to write as "%3D%3D". */
  tokenOf(target: LinkTarget): string {
    return `${this.secrets.sign(`link:${target}`)}==`;
  }

  /** The token of a link that somebody shares. */
  tokenFor({ id }: Pick<Alert, 'id'>): string {
    return `${id}.${this.secrets.sign(`shared:${id}`)}`;
  }

  /** What the link with this token tells about. */
  follow(token: string, now: number): Alert | undefined {
    const [id = ''] = token.split('.');
    if (token === this.tokenFor({ id })) return findAlert(this.vehicles, id, now);
    const target = LINK_TARGETS.find((candidate) => this.tokenOf(candidate) === token);
    if (!target) return undefined;
    for (const vehicle of this.vehicles) {
      const alerts = alertsBetween(vehicle, this.sentAt - MONTH, this.sentAt, this.sentAt);
      const alert = alerts.findLast((candidate) => targetOf(candidate) === target);
      if (alert) return alert;
    }
    return undefined;
  }
}
