import type { ReactNode, RefCallback } from 'react';
import { StyleSheet, type ScrollView } from 'react-native';

import { NavigationTitleBarA, Page } from '../../../components/LightDesign';
import { PageFoot } from '../../../components/shared/pages/PageFoot';
import { KeyboardScrollView } from '../../../platform/keyboard';

/** Keeps a focused field clear of the button that stands on the keyboard. */
const ABOVE_FOOTER = 120;

interface Props {
  title: string;
  /** Without it there is no way back from here. */
  onBack?: () => void;
  children: ReactNode;
  /** The buttons that stay in their place. */
  footer: ReactNode;
  scrollRef?: RefCallback<ScrollView>;
}

/** A page of signing in and up. */
export function AuthPage({ title, onBack, children, footer, scrollRef }: Props) {
  return (
    <Page>
      <NavigationTitleBarA title={title} onPressNavigate={onBack} />
      <KeyboardScrollView
        ref={scrollRef}
        // A tap on a button works at once while the keyboard is open.
        keyboardShouldPersistTaps="handled"
        bottomOffset={ABOVE_FOOTER}
        contentContainerStyle={styles.content}
      >
        {children}
      </KeyboardScrollView>
      <PageFoot style={styles.footer}>{footer}</PageFoot>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 16, paddingVertical: 12 },
  footer: { gap: 16, paddingVertical: 8 },
});
