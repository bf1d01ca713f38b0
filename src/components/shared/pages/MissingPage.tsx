import type { ComponentProps, ReactNode } from 'react';

import { Page } from '../../core/Page';
import { Missing } from '../loading/LoadedList';

interface Props extends ComponentProps<typeof Missing> {
  bar: ReactNode;
}

/** Stands in the place of a screen whose data are not there. */
export const MissingPage = ({ bar, of }: Props) => (
  <Page>
    {bar}
    <Missing of={of} />
  </Page>
);
