import type { Ref } from 'react';

import { picture } from '../../pictures';
import type { TextInputAHandle } from '../core/createTextInput';
import { TextInputA } from './TextInputA';

interface Props {
  defaultValue?: string;
  onSubmitEditing?: () => void;
  accessibilityLabel?: string;
  ref?: Ref<TextInputAHandle>;
}

export function SearchInput({ defaultValue, onSubmitEditing, accessibilityLabel, ref }: Props) {
  return (
    <TextInputA
      ref={ref}
      defaultValue={defaultValue}
      size="medium"
      returnKeyType="search"
      iconGroup={[{ src: picture('IC_CONTENTS_SEARCH_NOR') }]}
      onSubmitEditing={onSubmitEditing}
      accessibilityLabel={accessibilityLabel}
    />
  );
}
