import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { t } from '../../../i18n';
import { Formula } from '../../../platform/formula';
import { getDataFromQuill } from '../../../services/text/richText';
import type { PostResponseCommon } from '../../../wire/records/posts';
import { BodyL, BodyM, SubColor, TitleM } from '../../QuorvelDesign';
import { inkOf } from './inkOf';
import { isEdited } from './isEdited';
import { PictureTiles } from './PictureTiles';
import { useRouteHere } from './useRouteHere';
import { VideoStill } from './VideoStill';

/** More never shows, and measuring a long text takes longer than all the rest of a card. */
const LONGEST = 600;
const cut = (text: string) => text.slice(0, LONGEST);

/** Plain text and code as one run of words. */
export function previewOf(content: string | null) {
  const { plainTexts, codeTexts } = getDataFromQuill(content);
  const plain = cut(plainTexts).replaceAll('\n', ' ');
  return { plain: plain && codeTexts ? `${plain} ` : plain, code: cut(codeTexts) };
}

interface Props {
  post: PostResponseCommon;
  /** Post numbers in the text lead nowhere. */
  isFarFromSpace: boolean;
  onOpen: () => void;
}

/**
 * The words of a card, for screen readers one thing that opens the post. VoiceOver touches a text of its own where that lay when
 * it was first read: once the list has moved, that is another post, or its buttons.
 */
export const CardWords = ({ gap, onOpen, children }: { gap: number; onOpen: () => void; children: ReactNode }) => (
  <View accessible onAccessibilityTap={onOpen} style={{ gap }}>
    {children}
  </View>
);

/** What a post says, in a few lines. */
export function CardBody({ post, isFarFromSpace, onOpen }: Props) {
  const { title, content, attachments, videos } = post;
  const routeHere = useRouteHere();
  const { width } = useWindowDimensions();
  if (!content) return null;
  const ink = inkOf(post);
  const { plain, code } = previewOf(content);
  const { linkedWords, formulaTexts, videoTexts } = getDataFromQuill(content);
  const [video] = videos;
  return (
    <View style={styles.body}>
      {(title || plain || code) && (
        <CardWords gap={8} onOpen={onOpen}>
          {title ? (
            <TitleM numberOfLines={1} color={ink} turnOnHyperLink>
              {title}
            </TitleM>
          ) : null}
          {plain || code ? (
            <BodyL
              numberOfLines={title ? 2 : 3}
              color={ink}
              useHyperLink
              linkedWords={linkedWords}
              routeData={isFarFromSpace ? undefined : routeHere}
            >
              {code
                ? [
                    { value: plain, color: ink },
                    { value: code, color: SubColor['sub-magenta'], isCodeText: true },
                  ]
                : plain}
            </BodyL>
          ) : null}
        </CardWords>
      )}
      {isEdited(post) && <BodyM color="neutral-40">{`(${t('word_edited')})`}</BodyM>}
      {formulaTexts.length > 0 && (
        <View style={styles.formulas}>
          {formulaTexts.map((tex, index) => (
            <Formula key={index} tex={tex} />
          ))}
        </View>
      )}
      {videoTexts.map((link, index) => (
        <BodyL key={index} numberOfLines={1} turnOnHyperLink>
          {link}
        </BodyL>
      ))}
      {video && <VideoStill video={video} />}
      <PictureTiles attachments={attachments} width={width - AROUND} isVeiled={post.isRead} />
    </View>
  );
}

/** What a card leaves free at its sides. */
const AROUND = 56;

const styles = StyleSheet.create({
  body: { gap: 8, marginBottom: 12 },
  formulas: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
