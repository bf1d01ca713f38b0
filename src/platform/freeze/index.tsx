import { Suspense, use, type ReactNode, type Usable } from 'react';

/** A promise would remember every screen that has waited for it. */
// oxlint-disable-next-line unicorn/no-thenable -- React asks for one.
const never = { then() {} } as unknown as Usable<never>;

interface Props {
  freeze: boolean;
  children: ReactNode;
}

function Held({ freeze, children }: Props) {
  if (freeze) use(never);
  return children;
}

/** Keeps what nobody sees from being drawn. Metro takes it for `react-freeze`, with which React 19 draws for ever. */
export const Freeze = (props: Props) => (
  <Suspense fallback={null}>
    <Held {...props} />
  </Suspense>
);
