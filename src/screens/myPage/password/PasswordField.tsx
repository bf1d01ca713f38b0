import type { ComponentProps } from 'react';

import { Field } from '../Field';

/** What is typed here is masked, and left alone by the keyboard. */
export const PasswordField = (props: ComponentProps<typeof Field>) => (
  <Field placeholder="••••••••••" secureTextEntry autoCapitalize="none" spellCheck={false} {...props} />
);
