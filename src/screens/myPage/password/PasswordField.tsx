import type { ComponentProps } from 'react';

import { TitledInput } from '../../../components/shared/forms/TitledInput';

/** What is typed here is masked, and left alone by the keyboard. */
export const PasswordField = (props: ComponentProps<typeof TitledInput>) => (
  <TitledInput placeholder="••••••••••" secureTextEntry autoCapitalize="none" spellCheck={false} {...props} />
);
