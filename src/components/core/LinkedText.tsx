import { use } from 'react';
import { Text } from 'react-native';

import { RouteManager } from '../../services/arrivals/RouteManager';
import { UniversalManager } from '../../services/arrivals/UniversalManager';
import { findLinks, type LinkedWords, type TextPiece } from '../../services/text/findLinks';
import { CategoryColors, type Theme } from './colors';
import { BoxHold } from './hold';

/** Where a post number in a text leads. */
export interface RouteData {
  spaceId: number;
  instituteId?: number | string;
}

interface Props {
  children: string;
  /** Without it post numbers lead nowhere, and are no links. */
  routeData?: RouteData;
  /** Words that are links, too. */
  linkedWords?: readonly LinkedWords[];
  /** Of the ground. */
  theme: Theme;
}

const inks = { light: CategoryColors.sea[400], dark: CategoryColors.sea[100] };

/** A text whose links can be pressed; it stands inside a text. */
export function LinkedText({ children, routeData, linkedWords, theme }: Props) {
  const hold = use(BoxHold);
  const open = (piece: Exclude<TextPiece, string>) => {
    if ('url' in piece) return void UniversalManager.showInnAppBrowser(piece.url);
    if (!routeData) return;
    const { spaceId, instituteId } = routeData;
    void RouteManager.routePost({ spaceId, instituteId: Number(instituteId), postIndex: piece.post });
  };
  return findLinks(children, routeData !== undefined, linkedWords).map((piece, index) =>
    typeof piece === 'string' ? (
      piece
    ) : (
      <Text
        key={index}
        accessibilityRole="link"
        style={{ color: inks[theme] }}
        onPress={() => open(piece)}
        onLongPress={hold}
      >
        {piece.text}
      </Text>
    ),
  );
}
