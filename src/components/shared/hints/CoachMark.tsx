import { use, useRef, useState, type ComponentType } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';

import { OverlayPlace } from '../../../services/overlays/place';
import type { TextSegment } from '../../core/text';
import { BodyText3, CaptionText1 } from '../../LightDesign';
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

export interface CoachMarkButtons {
  page: number;
  isLast: boolean;
  dismiss: () => void;
  goBack: () => void;
  goOn: () => void;
}

interface Props extends CoachMarkProps {
  fill: string;
  pointer: string;
  radius: number;
  style?: ViewStyle;
  Buttons: ComponentType<CoachMarkButtons>;
}

const PADDING = 16;

/** A dark box of pages that explains the screen, once on a device. */
export function CoachMark({ storageKey, title, contents, containerPosition, onReachedFirstPage, ...look }: Props) {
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
  const isPlaced = top !== undefined || bottom !== undefined;
  return (
    <View
      style={[look.style, isPlaced && styles.placed, { top, bottom }]}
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
        <look.Buttons
          page={page}
          isLast={isLast}
          dismiss={close}
          goBack={() => page > 0 && turnTo(page - 1)}
          goOn={() => !isLast && turnTo(page + 1)}
        />
      </View>
      {arrowPosition === 'bottom' && pointer('down')}
    </View>
  );
}

const styles = StyleSheet.create({
  placed: { position: 'absolute', left: 0, right: 0 },
  box: { padding: PADDING },
});
