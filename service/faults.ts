/** A disturbance that a test orders. What the service does with the request stays the same unless `status` or `drop` is set. */
export interface Fault {
  method?: string;
  /** The path without its query; "*" stands for one segment, "**" for anything. */
  path: string;
  /** Answer this instead of handling the request. */
  status?: number;
  body?: unknown;
  /** Cut the connection instead of handling the request. */
  drop?: boolean;
  /** Keep the finished answer back for so many milliseconds ... */
  delay?: number;
  /** ... until the fault is over ... */
  hold?: boolean;
  /** ... or until the next request of this kind has been answered. */
  reorder?: boolean;
  /** How many requests it meets; all until it is ended when not given. */
  times?: number;
}

export class StandingFault {
  #release!: () => void;
  readonly #released = new Promise<void>((resolve) => (this.#release = resolve));
  #met = 0;

  constructor(
    readonly fault: Fault,
    private readonly pattern = new RegExp(
      `^${fault.path.replace(/[.+?^$()[\]{}|\\]/g, '\\$&').replace(/\*+/g, (stars) => (stars === '*' ? '[^/]*' : '.*'))}$`,
    ),
  ) {}

  meets(method: string, path: string): boolean {
    const { times = this.fault.reorder ? 2 : Infinity } = this.fault;
    if (this.#met >= times || (this.fault.method ?? method) !== method || !this.pattern.test(path)) return false;
    this.#met++;
    return true;
  }

  /** Waits for as long as a finished answer has to. */
  async keepBack(): Promise<void> {
    const { delay, hold, reorder } = this.fault;
    if (delay) await new Promise((resolve) => setTimeout(resolve, delay));
    if (hold || (reorder && this.#met === 1)) await this.#released;
  }

  answered(): void {
    if (this.fault.reorder) this.#release();
  }

  end(): void {
    this.#met = Infinity;
    this.#release();
  }
}
