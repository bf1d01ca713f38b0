import { Text } from 'react-native';

import { RouteManager } from '../../services/navigation/RouteManager';
import { findLinks, type TextPiece } from '../../services/text/findLinks';
import { UniversalManager } from '../../services/UniversalManager';
import { CategoryColors, type Theme } from './colors';

/** Where a post number in a text leads. */
export interface RouteData {
  spaceId: number;
  instituteId?: number | string;
  disabled?: boolean;
}

interface Props {
  children: string;
  withPosts: boolean;
  routeData?: RouteData;
  /** Of the ground. */
  theme: Theme;
}

const inks = { light: CategoryColors.sea[400], dark: CategoryColors.sea[100] };

/** A text whose web addresses and post numbers can be pressed; it stands inside a text. */
export function LinkedText({ children, withPosts, routeData, theme }: Props) {
  const open = (piece: Exclude<TextPiece, string>) => {
    if ('url' in piece) return void UniversalManager.showInnAppBrowser(piece.url);
    if (!routeData || routeData.disabled) return;
    const { spaceId, instituteId } = routeData;
    void RouteManager.routePost({ spaceId, instituteId: Number(instituteId), postIndex: piece.post });
  };
  return findLinks(children, withPosts).map((piece, index) =>
    typeof piece === 'string' ? (
      piece
    ) : (
      <Text key={index} accessibilityRole="link" style={{ color: inks[theme] }} onPress={() => open(piece)}>
        {piece.text}
      </Text>
    ),
  );
}
