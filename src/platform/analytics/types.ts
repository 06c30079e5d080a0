export interface AnalyticsClient {
  track(eventName: string, properties?: Record<string, unknown>): void;
  identify(userId: string): void;
  getPeople(): { set(property: string, value: unknown): void };
  reset(): void;
}

/** Nothing without a project token: a build may have no analytics. */
export type CreateAnalytics = (token: string) => AnalyticsClient | undefined;
