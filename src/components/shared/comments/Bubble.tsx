import type { ReactNode } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';

import { t } from '../../../i18n';
import { UniversalManager } from '../../../services/arrivals/UniversalManager';
import { findLinks } from '../../../services/text/findLinks';
import { getDataFromQuill } from '../../../services/text/richText';
import { BoxHold } from '../../core/hold';
import { isGone, Quote, type Quoted } from './Quote';
import { quotedLine } from './quotedLine';

interface Props {
  isMine: boolean;
  /** The ground of one's own bubbles and of others'. */
  grounds: { mine: string; theirs: string };
  /** Takes all the width that it may have. */
  isWide?: boolean;
  style?: ViewStyle;
  /** What is said. */
  content?: string;
  /** What it answers. */
  quoted?: Quoted | null;
  onLongPress?: () => void;
  children: ReactNode;
}

/** The box of what somebody says: its square corner points at who says it. */
export function Bubble({ isMine, grounds, isWide = false, style, content, quoted, onLongPress, children }: Props) {
  const maxWidth = Math.floor(useWindowDimensions().width * 0.72);
  // Screen readers of phones take the box as one thing, in which they find no link and no quote: they offer them as actions.
  const { plainTexts, linkedWords } = getDataFromQuill(content);
  const links = findLinks(plainTexts, false, linkedWords).flatMap((piece) =>
    typeof piece === 'object' && 'url' in piece ? [{ name: piece.url, label: piece.text }] : [],
  );
  const quotes = quoted && !isGone(quoted) ? [{ name: 'quote', label: quotedLine(quoted.of) }] : [];
  const act = (name: string) => {
    if (name === 'longpress') onLongPress?.();
    else if (name === 'quote') quoted?.onPress();
    else void UniversalManager.showInnAppBrowser(name);
  };
  return (
    <Pressable
      focusable={false}
      onLongPress={onLongPress}
      accessibilityActions={onLongPress && [{ name: 'longpress', label: t('name_more') }, ...quotes, ...links]}
      onAccessibilityAction={({ nativeEvent }) => act(nativeEvent.actionName)}
      style={[
        styles.bubble,
        isMine
          ? { borderTopRightRadius: 0, backgroundColor: grounds.mine }
          : { borderTopLeftRadius: 0, backgroundColor: grounds.theirs },
        isWide ? { width: maxWidth } : { maxWidth },
        style,
      ]}
    >
      <BoxHold value={onLongPress}>
        {quoted && <Quote {...quoted} isMine={isMine} />}
        {children}
      </BoxHold>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bubble: { paddingHorizontal: 12, paddingVertical: 8, borderRadius: 12 },
});
