import { Fragment, useState, type ReactNode } from 'react';
import { Pressable } from 'react-native';

import { t } from '../../../i18n';
import { LabelL } from '../../QuorvelDesign';

/** More than people hang on anything. A program may hang thousands there, which would freeze whoever reads. */
const MOST = 20;

interface Props<One> {
  of: readonly One[];
  children: (one: One, index: number) => ReactNode;
}

/** The first of what hangs on a text; more of it comes when somebody asks. */
export function FirstOf<One>({ of, children }: Props<One>) {
  const [count, setCount] = useState(MOST);
  return (
    <>
      {of.slice(0, count).map((one, index) => (
        <Fragment key={index}>{children(one, index)}</Fragment>
      ))}
      {of.length > count && (
        <Pressable accessibilityRole="button" hitSlop={8} onPress={() => setCount(count + MOST)}>
          <LabelL>{t('Word_More')}</LabelL>
        </Pressable>
      )}
    </>
  );
}
