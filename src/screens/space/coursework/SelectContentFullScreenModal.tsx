import { ScrollView, StyleSheet, View } from 'react-native';

import { ApiModule } from '../../../api';
import {
  Bar,
  BodyM,
  Dialog,
  dialogButton,
  Icon,
  NeutralColor,
  NewTouchableScale,
  Page,
  Spinner,
  TitleM,
} from '../../../components/QuorvelDesign';
import { isWrittenHere } from '../../../components/shared/contents/writable';
import { t } from '../../../i18n';
import { useOneAtATime } from '../../../services/loading/useOneAtATime';
import { beginNavigation } from '../../../services/navigation/beginNavigation';
import { navigate } from '../../../services/navigation/QuorvelNavigationModule';
import { ask } from '../../../services/overlays/ask';
import { RootViewManager } from '../../../services/overlays/RootViewManager';
import { orTell } from '../../../services/overlays/tell';
import { StateAtoms, store } from '../../../state';
import { LectureType } from '../../../wire/contents';
import { kinds } from './contentFacts';
import { newKinds, type Kind } from './newContentKinds';

/** Meetings are held with the user's own account at the meeting service. */
async function findAccount() {
  const spaceId = store.get(StateAtoms.SpacesAtom.selectedSpace)?.id ?? 0;
  return (await ApiModule.Course.GET_course_integrations(spaceId)).data.myData ?? null;
}

async function offerToConnect() {
  const isWanted = await ask({
    title: 'D060_020_020_modal_title',
    text: 'D060_020_020_modal_content',
    action: 'D060_020_020_modal_connect',
    cancel: 'D060_020_020_modal_cancel',
  });
  if (isWanted) navigate('SpaceSettingsZoomExternalScreen');
}

function showDetailModal({ detailTitle, details }: Kind) {
  RootViewManager.showRootView(
    <Dialog
      title={t(detailTitle)}
      bulletContents={details.map((detail) => t(detail))}
      buttons={[dialogButton('A', 'Word_Confirm')]}
    />,
  );
}

/** Chooses the kind of a new content. */
export function SelectContentFullScreenModal() {
  const { run, isBusy } = useOneAtATime();
  const writeMeeting = async () => {
    const isStillWanted = beginNavigation();
    const search = findAccount();
    if (!(await orTell(search)) || !isStillWanted()) return;
    const account = await search;
    if (!account) return void offerToConnect();
    const { isLicensed } = account;
    navigate('SpaceCourseworkContentEditorScreen', { contentType: LectureType.ZoomExternal, isLicensed });
  };
  const write = ({ contentType }: Kind) => {
    if (contentType === LectureType.ZoomExternal) void run(writeMeeting);
    else navigate('SpaceCourseworkContentEditorScreen', { contentType });
  };
  return (
    <Page reachesEdge>
      <Bar size="large" hasDivider title={t('F010_button_add_coursework')} />
      <ScrollView style={styles.ground} contentContainerStyle={styles.cards}>
        {newKinds.map((kind) => (
          <KindCard
            key={kind.contentType}
            kind={kind}
            isLoading={isBusy && kind.contentType === LectureType.ZoomExternal}
            onPress={() => write(kind)}
          />
        ))}
        <View style={[styles.card, styles.lab]}>
          <Icon name="beaker" size={32} />
          <TitleM margin={{ top: 8 }}>{t('title_text_quorvel_lab')}</TitleM>
          <BodyM color="neutral-40">{t('title_text_quorvel_lab_sub')}</BodyM>
        </View>
      </ScrollView>
    </Page>
  );
}

interface CardProps {
  kind: Kind;
  isLoading: boolean;
  onPress: () => void;
}

function KindCard({ kind, isLoading, onPress }: CardProps) {
  const { title, subTitle, contentType } = kind;
  const isWritten = isWrittenHere(contentType);
  return (
    <View>
      <NewTouchableScale disable={!isWritten} onPress={onPress} containerStyle={styles.card}>
        <Icon name={kinds[contentType].icon} size={32} color={isWritten ? 'neutral-10' : 'neutral-60'} />
        <TitleM margin={{ top: 8 }}>{t(title)}</TitleM>
        <BodyM color="neutral-40">{t(subTitle)}</BodyM>
      </NewTouchableScale>
      <NewTouchableScale
        onPress={() => showDetailModal(kind)}
        accessibilityLabel={t('name_about', { name: t(title) })}
        containerStyle={styles.about}
      >
        <Icon name="information" color="neutral-40" />
      </NewTouchableScale>
      {isLoading && (
        <View style={StyleSheet.absoluteFill}>
          <Spinner />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: NeutralColor['neutral-90'] },
  cards: { gap: 12, padding: 16, paddingBottom: 48 },
  card: { padding: 16, borderRadius: 16 },
  lab: { backgroundColor: NeutralColor['neutral-95'] },
  about: { position: 'absolute', top: 8, right: 8, padding: 8 },
});
