import type { ComponentProps } from 'react';

import { picture } from '../../pictures';
import { TextInputA } from './TextInputA';

type Props = Pick<ComponentProps<typeof TextInputA>, 'defaultValue' | 'onSubmitEditing' | 'accessibilityLabel' | 'ref'>;

export const SearchInput = (props: Props) => (
  <TextInputA
    {...props}
    size="medium"
    returnKeyType="search"
    iconGroup={[{ src: picture('IC_CONTENTS_SEARCH_NOR') }]}
  />
);
