import { use, useRef, useState, type ComponentProps } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';

import { t } from '../../../i18n';
import type { Drawing } from '../../../pictures';
import { OverlayPlace } from '../../../services/overlays/place';
import { CImage } from '../../core/CImage';
import type { TextColor } from '../../core/colors';
import type { TextSegment } from '../../core/text';
import { BodyText3, CaptionText1, TouchableScale } from '../../LightDesign';
import { Pointer } from './Pointer';
import { useHint } from './useHint';

export interface CoachMarkProps {
  storageKey: string;
  /** Drawn on the pages that have a segment after their own number: two segments show on the first page only. */
  title: TextSegment[];
  /** A page's `onPress` runs whenever the page after it is entered. */
  contents: TextSegment[];
  /** For each page: how far the hint stands from an edge, and where its pointer is. */
  containerPosition: {
    arrowPosition?: 'top' | 'bottom';
    top?: number;
    bottom?: number;
    left?: number;
    right?: number;
  }[];
  /** The first page was entered again. */
  onReachedFirstPage?: () => void;
}

type ButtonLook = Omit<ComponentProps<typeof TouchableScale>, 'onPress' | 'children'>;
type TextButtonLook = ButtonLook & { Text: typeof CaptionText1; color: TextColor };

export interface CoachMarkLook {
  fill: string;
  pointer: string;
  radius: number;
  /** Both close the hint. */
  skip: TextButtonLook;
  done: TextButtonLook;
  doneOnEveryPage?: boolean;
  arrow: ButtonLook;
  pictures: Record<'previous' | 'noPrevious' | 'next', Drawing>;
}

interface Props extends CoachMarkProps {
  look: CoachMarkLook;
  style?: ViewStyle;
}

const PADDING = 16;

/** A dark box of pages that explains the screen, once on a device. */
export function CoachMark({ storageKey, title, contents, containerPosition, onReachedFirstPage, look, style }: Props) {
  const { isVisible, dismiss } = useHint(storageKey);
  const { leave } = use(OverlayPlace);
  const [page, setPage] = useState(0);
  const [width, setWidth] = useState(0);
  const pager = useRef<ScrollView>(null);
  if (!isVisible) return null;

  const pageWidth = width - 2 * PADDING;
  const isLast = page >= contents.length - 1;
  const turnTo = (next: number) => {
    pager.current?.scrollTo({ x: next * pageWidth });
    if (next > 0) contents[next - 1]?.onPress?.();
    else onReachedFirstPage?.();
    setPage(next);
  };
  const close = () => {
    dismiss();
    leave();
  };
  const { arrowPosition, top, bottom, left, right } = containerPosition[page] ?? {};
  const pointer = (to: 'up' | 'down') => (
    <View style={{ alignSelf: right === undefined ? 'flex-start' : 'flex-end', left, right }}>
      <Pointer to={to} color={look.pointer} base={16} />
    </View>
  );
  const closing = ({ Text, color, ...button }: TextButtonLook, words: string) => (
    <TouchableScale {...button} onPress={close}>
      <Text color={color} bold="bold">
        {words}
      </Text>
    </TouchableScale>
  );
  const arrow = (name: 'name_previous' | 'name_next', picture: keyof CoachMarkLook['pictures'], to: number) => (
    <TouchableScale {...look.arrow} hitSlop={4} accessibilityLabel={t(name)} onPress={() => to >= 0 && turnTo(to)}>
      <CImage src={look.pictures[picture]} size="small" />
    </TouchableScale>
  );
  const isPlaced = top !== undefined || bottom !== undefined;
  return (
    <View
      style={[style, isPlaced && styles.placed, { top, bottom }]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {arrowPosition === 'top' && pointer('up')}
      <View style={[styles.box, { backgroundColor: look.fill, borderRadius: look.radius }]}>
        {title[page + 1] && (
          <BodyText3 bold="semi-bold" margin={{ bottom: 6 }}>
            {title}
          </BodyText3>
        )}
        <ScrollView ref={pager} horizontal scrollEnabled={false} showsHorizontalScrollIndicator={false}>
          {contents.map((content, index) => (
            <View key={index} style={{ width: pageWidth }} aria-hidden={index !== page}>
              <CaptionText1 color="white">{content}</CaptionText1>
            </View>
          ))}
        </ScrollView>
        <View style={styles.buttons}>
          {!isLast && closing(look.skip, t('F010_040_tooltip_skip'))}
          <View style={styles.side}>
            {!isLast && arrow('name_previous', page > 0 ? 'previous' : 'noPrevious', page - 1)}
            {!isLast && arrow('name_next', 'next', page + 1)}
            {(isLast || look.doneOnEveryPage) && closing(look.done, t('F010_040_tooltip_button'))}
          </View>
        </View>
      </View>
      {arrowPosition === 'bottom' && pointer('down')}
    </View>
  );
}

const styles = StyleSheet.create({
  placed: { position: 'absolute', left: 0, right: 0 },
  box: { padding: PADDING },
  buttons: { flexDirection: 'row', alignItems: 'center', marginTop: 12 },
  side: { flexDirection: 'row', gap: 8, marginLeft: 'auto' },
});
