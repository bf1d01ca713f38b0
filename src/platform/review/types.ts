/** The store's question inside the app how people like it. The system decides whether it shows. */
export interface Review {
  isAvailable(): Promise<boolean>;
  ask(): Promise<void>;
}
