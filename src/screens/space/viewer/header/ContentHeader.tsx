import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { BodyText2, CaptionText1, ContainerColors, HeadingText5 } from '../../../../components/LightDesign';
import { CodeBlock } from '../../../../components/QuorvelDesign';
import { AttachmentsRow } from '../../../../components/shared/attachments/AttachmentsRow';
import { FirstOf } from '../../../../components/shared/attachments/FirstOf';
import { ThumbnailFromUrl } from '../../../../components/shared/attachments/ThumbnailFromUrl';
import { nameOfLecturer } from '../../../../components/shared/contents/nameOfLecturer';
import { NewImageBubble } from '../../../../components/shared/images/NewImageBubble';
import { t } from '../../../../i18n';
import { documentsAmong, picturesAmong } from '../../../../services/files/fileFacts';
import { getNameFromTranslation } from '../../../../services/text/names';
import { getDataFromQuill } from '../../../../services/text/richText';
import { withFewBreaks } from '../../../../services/text/withFewBreaks';
import { TimeManager } from '../../../../services/TimeManager';
import { LectureStatus } from '../../../../wire/contents';
import type { ContentDetailDto } from '../../../../wire/records/contentDetails';
import { EndedContent } from './EndedContent';

/** What a content is, above what is said about it. */
export function ContentHeader({ content }: { content: ContentDetailDto }) {
  const edge = useWindowDimensions().width - 32;
  if (content.status === LectureStatus.Ended)
    return (
      <View style={styles.band}>
        <EndedContent />
        <Lecturer content={content} />
      </View>
    );
  const { title, urls, description, attachments } = content;
  const { plainTexts, linkedWords, codeTexts } = getDataFromQuill(description);
  const pictures = picturesAmong(attachments);
  const documents = documentsAmong(attachments);
  return (
    <View style={styles.band}>
      <View style={styles.body}>
        <HeadingText5 bold="semi-bold" accessibilityRole="header">
          {title}
        </HeadingText5>
        <FirstOf of={urls ?? []}>{(url) => <ThumbnailFromUrl dataSource={{ url }} />}</FirstOf>
        <BodyText2 turnOnHyperLink linkedWords={linkedWords}>
          {withFewBreaks(plainTexts)}
        </BodyText2>
        {codeTexts ? <CodeBlock codeString={codeTexts} /> : null}
        {pictures.length > 0 && (
          <NewImageBubble
            dataSource={{ attachments: pictures, type: 'chat' }}
            attributes={{ size: { width: edge, height: edge } }}
          />
        )}
        {documents.length > 0 && <AttachmentsRow dataSource={{ documents }} />}
      </View>
      <Lecturer content={content} />
    </View>
  );
}

function Lecturer({ content: { lecturer, createdAt, updatedAt } }: { content: ContentDetailDto }) {
  const isEdited = Boolean(updatedAt) && updatedAt !== createdAt;
  const date = TimeManager.convertFormatYYYY_H_MM_A(updatedAt || createdAt);
  return (
    <View style={styles.lecturer}>
      <View style={styles.names}>
        <CaptionText1 color="secondary">{nameOfLecturer(lecturer)}</CaptionText1>
        <View style={styles.dot} />
        <CaptionText1 color="secondary">{getNameFromTranslation(lecturer.role?.translations)}</CaptionText1>
      </View>
      <CaptionText1 color="secondary">{isEdited ? `${date} (${t('word_edited')})` : date}</CaptionText1>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { borderBottomWidth: 8, borderColor: ContainerColors.f2f3f7 },
  body: { gap: 12, padding: 16 },
  lecturer: {
    gap: 4,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderColor: ContainerColors.f2f3f7,
  },
  names: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: ContainerColors.f2f3f7 },
});
