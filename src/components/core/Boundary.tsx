import { Component, type ReactNode } from 'react';

import { reportMistake } from '../../api/failures';

interface Props {
  /** Drawn in place of what can't be drawn: nothing, if it isn't given. */
  instead?: (tryAgain: () => void) => ReactNode;
  /** What is drawn. Another one is tried anew, as in a row of a list that is used again. */
  of?: unknown;
  children: ReactNode;
}

/** What can't be drawn takes nothing else with it. It is a mistake of the app, so it is reported. */
export class Boundary extends Component<Props, { isBroken: boolean }> {
  override state = { isBroken: false };

  static getDerivedStateFromError = () => ({ isBroken: true });

  override componentDidCatch(error: unknown) {
    reportMistake(error);
  }

  override componentDidUpdate({ of }: Props) {
    if (this.state.isBroken && of !== this.props.of) this.#tryAgain();
  }

  readonly #tryAgain = () => this.setState({ isBroken: false });

  override render() {
    return this.state.isBroken ? this.props.instead?.(this.#tryAgain) : this.props.children;
  }
}
