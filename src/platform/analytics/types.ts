/** Null takes the property away from the user; what is undefined stays as it was. */
export type AnalyticsProperties = Record<string, string | number | boolean | null | undefined>;

/** One of several destinations that differ by key. No call waits for the network. */
export interface Analytics {
  start(): void;
  readonly deviceId: string | undefined;
  setUserProperties(properties: AnalyticsProperties): void;
  send(event: string, properties: AnalyticsProperties): void;
}
