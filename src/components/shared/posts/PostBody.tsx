import { Fragment } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Formula } from '../../../platform/formula';
import { documentsAmong } from '../../../services/files/fileFacts';
import { getDataFromQuill } from '../../../services/text/richText';
import { withFewBreaks } from '../../../services/text/withFewBreaks';
import type { PostResponseCommon } from '../../../wire/records/posts';
import { BodyL, CodeBlock, TitleM } from '../../QuorvelDesign';
import { FirstOf } from '../attachments/FirstOf';
import { VideoFromUrl } from '../videos/VideoFromUrl';
import { DocumentRow } from './DocumentRow';
import { PictureTiles } from './PictureTiles';
import { PostChips } from './PostChips';
import { useRouteHere } from './useRouteHere';
import { VideoStill } from './VideoStill';

/** Every player is a browser of its own: further ones come when somebody wants to see them. */
const PLAYERS = 3;

interface Props {
  post: PostResponseCommon;
  /** All videos play; without it the first one shows as a picture, and links to videos are left out. */
  hasPlayers?: boolean;
  /** Many documents scroll in a room of their own. */
  holdsDocuments?: boolean;
}

/** All that a post says and holds, above its discussion. */
export function PostBody({ post, hasPlayers = false, holdsDocuments = false }: Props) {
  const { title, content, videos, attachments } = post;
  const { plainTexts, linkedWords, codeTexts, formulaTexts, videoTexts } = getDataFromQuill(content);
  const [firstVideo] = videos;
  const routeHere = useRouteHere();
  const { width } = useWindowDimensions();
  const documents = documentsAmong(attachments);
  const documentRows = <FirstOf of={documents}>{(document) => <DocumentRow document={document} />}</FirstOf>;
  return (
    <View style={styles.body}>
      {title ? <TitleM>{title}</TitleM> : null}
      {plainTexts ? (
        <BodyL useHyperLink routeData={routeHere} linkedWords={linkedWords}>
          {withFewBreaks(plainTexts)}
        </BodyL>
      ) : null}
      {formulaTexts.map((tex, index) => (
        <Formula key={index} tex={tex} />
      ))}
      {hasPlayers &&
        videoTexts.map((link, index) => (
          <Fragment key={index}>
            <BodyL turnOnHyperLink>{link}</BodyL>
            <VideoFromUrl videoLink={link} waits={index >= PLAYERS} />
          </Fragment>
        ))}
      {codeTexts ? <CodeBlock codeString={codeTexts} /> : null}
      {hasPlayers ? (
        <FirstOf of={videos}>
          {({ vimeoId }, index) => <VideoFromUrl vimeoId={vimeoId} waits={videoTexts.length + index >= PLAYERS} />}
        </FirstOf>
      ) : (
        firstVideo?.thumbnail && <VideoStill video={firstVideo} />
      )}
      <PictureTiles attachments={attachments} width={width - 2 * SIDE} />
      {holdsDocuments && documents.length > 0 ? (
        <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={styles.documents}>
          {documentRows}
        </ScrollView>
      ) : (
        documentRows
      )}
      <PostChips post={post} isInThread />
    </View>
  );
}

const SIDE = 16;

const styles = StyleSheet.create({
  body: { gap: 12, paddingHorizontal: SIDE, paddingVertical: 12 },
  documents: { flexGrow: 0, maxHeight: 250 },
});
