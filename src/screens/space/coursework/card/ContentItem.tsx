import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { BodyText3 } from '../../../../components/LightDesign';
import { BodyM, CImage, Divider, Icon, LabelM, NewTouchableScale, TitleL } from '../../../../components/QuorvelDesign';
import { CourseworkBadgeList } from '../../../../components/shared/contents/CourseworkBadgeList';
import { nameOfLecturer } from '../../../../components/shared/contents/nameOfLecturer';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { getNameFromTranslation } from '../../../../services/text/names';
import { StateAtoms, useAtomValue } from '../../../../state';
import { LectureStatus, LectureType } from '../../../../wire/contents';
import type { ContentReadDto } from '../../../../wire/records/contents';
import { isEnded, isMeeting } from '../contentFacts';
import { openContentItem } from '../openContentItem';
import type { CourseworkDelegate } from '../tab/useCoursework';
import { periodOf, progressOf } from './lines';
import { showContentMenu } from './showContentMenu';
import { Thumbnail } from './Thumbnail';

interface Props {
  dataSource: ContentReadDto;
  delegate: CourseworkDelegate;
}

/** A content in the list of its section. */
export const ContentItem = memo(function ContentItem({ dataSource: content, delegate }: Props) {
  const user = useAtomValue(StateAtoms.UserAtom.state);
  const space = useAtomValue(StateAtoms.SpacesAtom.selectedSpace);
  const { lecturer, reservedAt, status } = content;
  const title = content.title || t('Word_Untitled');
  const isManager = space?.isAdmin || lecturer.id === user?.id;
  // Whoever has left the space has none.
  const role = lecturer.role && ` • ${getNameFromTranslation(lecturer.role.translations)}`;
  return (
    <View style={styles.card}>
      <NewTouchableScale onPress={() => openContentItem(content, delegate.reload)} containerStyle={styles.inside}>
        <Thumbnail content={content} isManager={isManager} />
        <TitleL color={isEnded(content) ? 'neutral-40' : 'neutral-10'} margin={{ top: 16 }}>
          {title}
        </TitleL>
        <CourseworkBadgeList
          dataSource={content}
          attribute={{
            ...content,
            isNotScheduled: !reservedAt,
            isEnded: isEnded(content),
            isReserved: status === LectureStatus.Reserved,
            isInactiveSpace: space?.isActive === false,
          }}
        />
        <BodyM color="neutral-40">{`${nameOfLecturer(lecturer)}${role ?? ''}`}</BodyM>
        <View style={styles.period}>
          {periodOf(content, isManager).map((part) => (
            <BodyM key={part} color="neutral-40">
              {part}
            </BodyM>
          ))}
        </View>
        <Foot content={content} isManager={isManager} />
      </NewTouchableScale>
      <NewTouchableScale
        onPress={() => showContentMenu(content, delegate)}
        accessibilityLabel={`${t('name_more')}, ${title}`}
        containerStyle={styles.more}
      >
        <Icon name="threeDot" />
      </NewTouchableScale>
    </View>
  );
});

/** How far one has come oneself, and how much is said about it. */
function Foot({ content, isManager }: { content: ContentReadDto; isManager: boolean }) {
  const { chatCount, lectureType } = content;
  const isDiscussed = lectureType !== LectureType.Quiz && !isMeeting(content);
  if (typeof chatCount !== 'number' || (isManager && !isDiscussed)) return null;
  return (
    <>
      <Divider margin={{ top: 16, left: -16, right: -16 }} />
      <View style={styles.foot}>
        <View style={styles.progress}>
          {!isManager && <BodyText3 color="primary">{progressOf(content)}</BodyText3>}
        </View>
        {isDiscussed && (
          <>
            <CImage src={picture('IC_REACTIONS_QUESTION_INACTIVE')} />
            <LabelM color="neutral-40" margin={{ left: 4 }}>
              {String(chatCount)}
            </LabelM>
          </>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, marginBottom: 16 },
  inside: { padding: 16, borderRadius: 16 },
  more: { position: 'absolute', top: 12, right: 12, padding: 8 },
  period: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4, marginTop: 4 },
  foot: { flexDirection: 'row', alignItems: 'center', marginTop: 8 },
  progress: { flex: 1 },
});
