/** What requests need of the rest of the app. It is given at the start, so that they can be tested without it. */
export const surroundings = {
  idToken: async (_isRenewed?: boolean): Promise<string | null> => null,
  /** Finds out what it means for the person that the service refuses something. */
  onRefusal: (_status: number): void => {},
  /** Tells of a garbled answer, of which nobody else hears. */
  report: (_error: Error): void => {},
};
