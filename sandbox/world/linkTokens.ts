import type { Secrets } from './secrets';

/** What a link can point at. */
export const LINK_TARGETS = ['alert', 'fault', 'health'] as const;
export type LinkTarget = (typeof LINK_TARGETS)[number];

/** The tokens that links carry. They end in "==", which a link has to write as "%3D%3D". */
export class LinkTokens {
  constructor(private readonly secrets: Secrets) {}

  tokenOf(target: LinkTarget): string {
    return `${this.secrets.sign(`link:${target}`)}==`;
  }

  targetOf(token: string): LinkTarget | undefined {
    return LINK_TARGETS.find((target) => this.tokenOf(target) === token);
  }
}
