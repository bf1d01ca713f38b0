import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { inBackground } from '../../../api/failures';
import { CreateForm, NavigationBar, NeutralColor, TitleM } from '../../../components/QuorvelDesign';
import { FormButton } from '../../../components/shared/pages/FormButton';
import { t, type TextKey } from '../../../i18n';
import { RouteManager } from '../../../services/arrivals/RouteManager';
import { deviceInfo } from '../../../services/deviceInfo';
import { navigate, popToTop } from '../../../services/navigation/QuorvelNavigationModule';
import type { NewSpace, RouteProps } from '../../../services/navigation/routes';
import { useFoot } from '../../../services/overlays/foot';
import { answerOrTell } from '../../../services/overlays/tell';
import { getNameFromTranslation } from '../../../services/text/names';
import { createNewForms, useForm } from '../../../services/writing/useForm';
import { StateAtoms, store, useAtomValue } from '../../../state';
import type { SignedInUser } from '../../../state/UserAtom';
import type { SpaceDetailDto } from '../../../wire/records/spaces';
import { createSpace } from './editor/createSpace';
import { createOnce } from './editor/creation';
import { addAllTyped, editDraft, isComplete, startDraft, type Edit, type SpaceDraft } from './editor/draft';
import { InstituteLogo } from './editor/InstituteLogo';
import { RoleSection } from './editor/RoleSection';
import { SpaceSection } from './editor/SpaceSection';
import { takeLogo } from './editor/storeLogo';
import { TagSection } from './editor/TagSection';

export function CreateSpaceEditorScreen({ route }: RouteProps<'CreateSpaceEditorScreen'>) {
  const user = useAtomValue(StateAtoms.UserAtom.state);
  return user && <Editor place={route.params} user={user} />;
}

const drafts = createNewForms<SpaceDraft>();

/** A new space with its first roles and tags. What is written stays until the service has taken it. */
function Editor({ place, user }: { place: NewSpace; user: SignedInUser }) {
  const isPremium = place.isPremium ?? false;
  const foundsInstitute = !place.isPremium && Boolean(place.isFirstTimeToCreate);
  const logo = useRef<View>(null);
  const [start] = useState(() => startDraft(place, user));
  const form = useForm(start, drafts(`space in ${place.instituteId}`));
  const { fields: draft, isBusy } = form;
  const edit = (change: Edit) => form.edit((now) => editDraft(now, change));

  const { isFocused } = useNavigation();
  async function create(written: SpaceDraft): Promise<SpaceDraft | false> {
    const whole = addAllTyped(written);
    const { ownRole } = whole;
    if (!ownRole) return false;
    const storeLogo = foundsInstitute ? takeLogo(logo, user.id) : undefined;
    const post = async (home: NewSpace) => createSpace(home, { ...whole, ownRole }, await storeLogo?.());
    const created = await answerOrTell(createOnce(place, written, post));
    if (!created) return false;
    // Whoever has gone on meanwhile finds it among the others.
    if (!isFocused()) inBackground(RouteManager.refreshHome(created.institute.id));
    return { ...whole, created };
  }
  const goOn = useEffectEvent((space: SpaceDetailDto) => {
    store.set(StateAtoms.SpacesAtom.selectedSpaceInfo, space);
    // None of the steps that led here can be gone back to.
    form.close();
    popToTop();
    navigate('CreateSpaceCompleteScreen', {
      spaceId: space.id,
      instituteId: place.instituteId ?? space.institute.id,
      spaceName: getNameFromTranslation(space.translations),
    });
  });
  const isShown = useIsFocused();
  useEffect(() => {
    // Whoever has followed a link meanwhile goes on when they come back.
    if (isShown && draft.created) goOn(draft.created);
  }, [isShown, draft.created]);

  const foot = useFoot(0);
  const fields = { draft, edit };
  const section = (title: TextKey, body: ReactNode) => ({
    selectorComponent: {
      normal: <TitleM color="neutral-40">{t(title)}</TitleM>,
      selected: <TitleM>{t(title)}</TitleM>,
    },
    // What is on its way can't be changed.
    bodyComponent: <View style={isBusy && styles.sending}>{body}</View>,
  });
  return (
    <View style={styles.page}>
      {foundsInstitute && <InstituteLogo user={user} ref={logo} />}
      <View style={styles.ground}>
        <CreateForm
          navigationBar={<NavigationBar title={t('navigationBar_title_create_space')} />}
          contents={[
            section('Word_Space', <SpaceSection {...fields} isPremium={isPremium} />),
            section('Word_Role', <RoleSection {...fields} />),
            section('Word_Category', <TagSection {...fields} />),
          ]}
          bottomBtnComponent={
            <View onLayout={foot} style={styles.footer}>
              <FormButton
                text="Word_Create"
                isReady={isComplete(draft, isPremium)}
                isBusy={isBusy}
                onPress={() => {
                  Keyboard.dismiss();
                  form.save(create);
                }}
              />
            </View>
          }
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  ground: { flex: 1, backgroundColor: NeutralColor['neutral-100'] },
  sending: { pointerEvents: 'none' },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    padding: 16,
    paddingBottom: 16 + deviceInfo.safeAreaBottomSpace,
    backgroundColor: NeutralColor['neutral-100'],
  },
});
