import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { ApiModule } from '../../../api';
import { isNotFound } from '../../../api/failures';
import { ButtonA, CImage } from '../../../components/LightDesign';
import { CreateForm, NavigationBar, NeutralColor, TitleM } from '../../../components/QuorvelDesign';
import { ModeRow } from '../../../components/shared/contents/ModeRow';
import { nameOfLecturer } from '../../../components/shared/contents/nameOfLecturer';
import { MissingPage } from '../../../components/shared/pages/MissingPage';
import { t, type TextKey } from '../../../i18n';
import { picture } from '../../../pictures';
import { deviceInfo } from '../../../services/deviceInfo';
import { useBackgroundSource } from '../../../services/loading/useSource';
import type { RouteProps } from '../../../services/navigation/routes';
import { useLeave, useReplace } from '../../../services/navigation/useLeave';
import { useFoot } from '../../../services/overlays/foot';
import { tell } from '../../../services/overlays/tell';
import { StateAtoms, useAtomValue } from '../../../state';
import { LectureType } from '../../../wire/contents';
import type { ContentDetailDto } from '../../../wire/records/contentDetails';
import { kinds } from './contentFacts';
import { Link, Settings, Topic } from './editor/blocks';
import { openSpaceId, useEditing } from './editor/useEditing';

const { UserAtom } = StateAtoms;

type Props = RouteProps<'SpaceCourseworkContentEditorScreen'>;

/** Writes a note, a link or a meeting: a new one, or one that is there. */
export function SpaceCourseworkContentEditorScreen({ route: { params } }: Props) {
  const { isEditingFlow = false, contentId = 0 } = params;
  const leave = useLeave();
  const {
    is,
    data: content,
    reload,
  } = useBackgroundSource({
    of: isEditingFlow ? [contentId] : null,
    load: async () => (await ApiModule.Content.GET_content_detail(openSpaceId(), contentId)).data.data,
    onFailure: (error, isQuiet) => {
      // Whoever comes back to what they write stays there.
      if (isQuiet) return;
      leave();
      tell(isNotFound(error) ? 'toast_message_warning_deleted_content' : 'total_alert_serverError', 'error');
    },
  });
  if (!isEditingFlow || content) return <ContentEditor {...params} content={content} />;
  return <MissingPage bar={<Head kind={params.contentType} />} of={{ is, reload }} />;
}

const Head = ({ kind }: { kind: LectureType }) => <NavigationBar hasDivider title={t(kinds[kind].name)} />;

interface EditorProps {
  contentType: LectureType;
  isLicensed?: boolean;
  /** Missing for a new one. */
  content?: ContentDetailDto;
}

function ContentEditor({ contentType: kind, isLicensed = false, content }: EditorProps) {
  const { draft, edit, contentId, isSaving, save, remove } = useEditing(kind, content);
  const userId = useAtomValue(UserAtom.state)?.id;
  const profile = useAtomValue(UserAtom.instituteProfile)?.currentProfile;

  const isLink = kind === LectureType.Url;
  const isIncomplete = (!contentId && !draft.title.trim()) || (isLink && !draft.link.trim());
  const replace = useReplace();
  /** Before it is created there is nothing to look at. */
  const openViewer = () =>
    contentId
      ? replace('SpaceCourseworkContentViewerScreen', { contentId })
      : tell('F070_010_toast_after_creation', 'warning');
  const foot = useFoot(0);
  const fields = { kind, draft, edit };
  const block = (title: TextKey, bodyComponent: React.ReactNode) => ({
    selectorComponent: {
      normal: <TitleM color="neutral-50">{t(title)}</TitleM>,
      selected: <TitleM>{t(title)}</TitleM>,
    },
    bodyComponent,
  });
  return (
    <CreateForm
      navigationBar={<Head kind={kind} />}
      additionalStickyElement={
        <ModeRow mode="editor" onSwitch={openViewer} disable={kind === LectureType.ZoomExternal} />
      }
      contents={[
        block(
          'Word_Topic',
          <Topic {...fields} creator={content ? nameOfLecturer(content.lecturer) : profile?.displayName} />,
        ),
        ...(isLink ? [block('Word_URL', <Link {...fields} isFixed={content !== undefined} />)] : []),
        block('Word_Settings', <Settings {...fields} isNew={!contentId} isLicensed={isLicensed} />),
      ]}
      bottomBtnComponent={
        <View onLayout={foot} style={styles.foot}>
          {contentId && content?.lecturer.id === userId && (
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={t('Word_Delete')}
              disabled={isSaving}
              onPress={() => void remove()}
              style={styles.trash}
            >
              <CImage src={picture('IC_CONTENTS_DELETE_RED')} />
            </TouchableOpacity>
          )}
          <View style={styles.main}>
            <ButtonA
              size="medium"
              text={{ value: t(contentId ? 'Word_Save' : 'Word_Create'), bold: 'bold', color: 'white' }}
              textColor="white"
              state={isSaving ? 'progress' : isIncomplete ? 'disabled' : 'normal'}
              onPress={save}
            />
          </View>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: deviceInfo.isIphoneX ? deviceInfo.safeAreaBottomSpace : 24,
    backgroundColor: NeutralColor['neutral-100'],
  },
  trash: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  main: { flex: 1 },
});
