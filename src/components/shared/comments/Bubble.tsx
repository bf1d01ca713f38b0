import type { ReactNode } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';

import { t } from '../../../i18n';
import { UniversalManager } from '../../../services/arrivals/UniversalManager';
import { findLinks } from '../../../services/text/findLinks';
import { BoxHold } from '../../core/hold';

interface Props {
  isMine: boolean;
  /** The ground of one's own bubbles and of others'. */
  grounds: { mine: string; theirs: string };
  /** Takes all the width that it may have. */
  isWide?: boolean;
  style?: ViewStyle;
  /** What is said, with its links. */
  words?: string;
  onLongPress?: () => void;
  children: ReactNode;
}

/** The box of what somebody says: its square corner points at who says it. */
export function Bubble({ isMine, grounds, isWide = false, style, words = '', onLongPress, children }: Props) {
  const maxWidth = Math.floor(useWindowDimensions().width * 0.72);
  // Screen readers of phones take the box as one thing, in which they find no link: they offer them as actions.
  const links = findLinks(words, false).flatMap((piece) =>
    typeof piece === 'object' && 'url' in piece ? [{ name: piece.url, label: piece.text }] : [],
  );
  return (
    <Pressable
      focusable={false}
      onLongPress={onLongPress}
      accessibilityActions={onLongPress && [{ name: 'longpress', label: t('name_more') }, ...links]}
      onAccessibilityAction={({ nativeEvent: { actionName } }) =>
        actionName === 'longpress' ? onLongPress?.() : void UniversalManager.showInnAppBrowser(actionName)
      }
      style={[
        styles.bubble,
        isMine
          ? { borderTopRightRadius: 0, backgroundColor: grounds.mine }
          : { borderTopLeftRadius: 0, backgroundColor: grounds.theirs },
        isWide ? { width: maxWidth } : { maxWidth },
        style,
      ]}
    >
      <BoxHold value={onLongPress}>{children}</BoxHold>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bubble: { paddingHorizontal: 12, paddingVertical: 8, borderRadius: 12 },
});
