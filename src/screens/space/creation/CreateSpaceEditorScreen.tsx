import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { inBackground } from '../../../api/failures';
import { CreateForm, NavigationBar, NeutralColor, TitleM } from '../../../components/QuorvelDesign';
import { FormButton } from '../../../components/shared/pages/FormButton';
import { t, type TextKey } from '../../../i18n';
import { deviceInfo } from '../../../services/deviceInfo';
import { useForgetting } from '../../../services/loading/useSendOnce';
import { navigate, popToTop } from '../../../services/navigation/QuorvelNavigationModule';
import { RouteManager } from '../../../services/navigation/RouteManager';
import type { NewSpace, RouteProps } from '../../../services/navigation/routes';
import { useFoot } from '../../../services/overlays/foot';
import { orTell } from '../../../services/overlays/tell';
import { getNameFromTranslation } from '../../../services/text/names';
import { createForms, useForm } from '../../../services/writing/useForm';
import { StateAtoms, store, useAtomValue } from '../../../state';
import type { SignedInUser } from '../../../state/UserAtom';
import { createSpace } from './editor/createSpace';
import { createOnce, sendingsIn } from './editor/creation';
import { addAllTyped, editDraft, isComplete, startDraft, type Edit, type SpaceDraft } from './editor/draft';
import { InstituteLogo } from './editor/InstituteLogo';
import { RoleSection } from './editor/RoleSection';
import { SpaceSection } from './editor/SpaceSection';
import { storeLogo } from './editor/storeLogo';
import { TagSection } from './editor/TagSection';

export function CreateSpaceEditorScreen({ route }: RouteProps<'CreateSpaceEditorScreen'>) {
  const user = useAtomValue(StateAtoms.UserAtom.state);
  return user && <Editor place={route.params} user={user} />;
}

const selector = (text: TextKey) => ({
  normal: <TitleM color="neutral-40">{t(text)}</TitleM>,
  selected: <TitleM>{t(text)}</TitleM>,
});

const drafts = createForms<SpaceDraft>();

/** A new space with its first roles and tags. What is written stays until the service has taken it. */
function Editor({ place, user }: { place: NewSpace; user: SignedInUser }) {
  const isPremium = place.isPremium ?? false;
  const foundsInstitute = !place.isPremium && Boolean(place.isFirstTimeToCreate);
  const logo = useRef<View>(null);
  const [start] = useState(() => startDraft(place, user));
  const form = useForm(start, drafts(`space in ${place.instituteId}`));
  const { fields: draft, isBusy, close } = form;
  useForgetting(sendingsIn(place), !draft.name);
  const edit = (change: Edit) => form.edit((now) => editDraft(now, change));

  async function create(written: SpaceDraft) {
    const whole = addAllTyped(written);
    const { ownRole } = whole;
    if (!ownRole) return;
    const space = await createOnce(place, whole, async () => {
      const instituteLogoUrl = foundsInstitute ? await storeLogo(logo, user.id) : undefined;
      return createSpace(place, { ...whole, ownRole }, instituteLogoUrl);
    });
    // Whoever has gone on meanwhile finds it among the others.
    if (!close()) return inBackground(RouteManager.refreshHome(space.institute.id));
    store.set(StateAtoms.SpacesAtom.selectedSpaceInfo, space);
    // None of the steps that led here can be gone back to.
    popToTop();
    navigate('CreateSpaceCompleteScreen', {
      spaceId: space.id,
      instituteId: place.instituteId ?? space.institute.id,
      spaceName: getNameFromTranslation(space.translations),
    });
  }

  const foot = useFoot(0);
  const fields = { draft, edit };
  return (
    <View style={styles.page}>
      {foundsInstitute && <InstituteLogo user={user} ref={logo} />}
      <View style={styles.ground}>
        <CreateForm
          navigationBar={<NavigationBar title={t('navigationBar_title_create_space')} />}
          contents={[
            {
              selectorComponent: selector('Word_Space'),
              bodyComponent: <SpaceSection {...fields} isPremium={isPremium} />,
            },
            { selectorComponent: selector('Word_Role'), bodyComponent: <RoleSection {...fields} /> },
            { selectorComponent: selector('Word_Category'), bodyComponent: <TagSection {...fields} /> },
          ]}
          bottomBtnComponent={
            <View onLayout={foot} style={styles.footer}>
              <FormButton
                text="Word_Create"
                isReady={isComplete(draft, isPremium)}
                isBusy={isBusy}
                onPress={() => form.save((written) => orTell(create(written)))}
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
