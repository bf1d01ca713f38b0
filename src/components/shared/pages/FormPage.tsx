import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { KeyboardScrollView } from '../../../platform/keyboard';
import { Page } from '../../QuorvelDesign';
import { PageFoot } from './PageFoot';

/** Keeps a focused field clear of the buttons that stand on the keyboard. */
export const ABOVE_FOOTER = 96;

interface Props {
  /** The bar at the top. */
  bar: ReactNode;
  children: ReactNode;
  /** The buttons at the foot; they rise with the keyboard. */
  footer?: ReactNode;
}

/** Something to fill in or to decide, and a button at its foot. */
export const FormPage = ({ bar, children, footer }: Props) => (
  <Page>
    {bar}
    <KeyboardScrollView
      keyboardShouldPersistTaps="handled"
      bottomOffset={footer ? ABOVE_FOOTER : undefined}
      contentContainerStyle={styles.content}
    >
      {children}
    </KeyboardScrollView>
    {footer && <PageFoot>{footer}</PageFoot>}
  </Page>
);

const styles = StyleSheet.create({ content: { flexGrow: 1, padding: 16 } });
