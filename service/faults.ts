/** A disturbance that a test orders. What the service does with the request stays the same unless `status` or `drop` is set. */
export interface Fault {
  method?: string;
  /** The path without its query; "*" stands for one segment, "**" for anything. */
  path: string;
  /** Answer this instead of handling the request. */
  status?: number;
  body?: unknown;
  /** Say nothing but these fields, wherever they stand, and leave out what is empty; or send null for all that. */
  only?: readonly string[];
  asNull?: boolean;
  /** Refuse with this status whatever is refused. */
  refusal?: number;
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

const isEmpty = (value: unknown) => value === null || (Array.isArray(value) && value.length === 0);

/** The same answer, saying no more than it must. */
const shorten = (answer: unknown, only: readonly string[], asNull = false): unknown =>
  JSON.parse(JSON.stringify(answer), (name, value: unknown) => {
    // Places in a list have a number, the answer itself has no name.
    const isSaid = name === '' || /^\d+$/.test(name) || only.includes(name);
    return isSaid && !isEmpty(value) ? value : asNull ? null : undefined;
  });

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

  /** What of an answer is sent. */
  alter(answer: unknown): unknown {
    const { only, asNull } = this.fault;
    return only ? shorten(answer, only, asNull) : answer;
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
