import { icon, menuRow, showMenu } from '../../../components/QuorvelDesign';
import { Missing } from '../../../components/shared/loading/LoadedList';
import { logoOrDefault } from '../../../components/shared/spaces/logoOrDefault';
import { t } from '../../../i18n';
import { useOneAtATime } from '../../../services/loading/useOneAtATime';
import { navigate } from '../../../services/navigation/QuorvelNavigationModule';
import { orTell } from '../../../services/overlays/tell';
import { getNameFromTranslation } from '../../../services/text/names';
import { CardItem } from './CardItem';
import { CardPage } from './CardPage';
import { openManaged, openSaved, showDeleteDialogOf } from './place/openWorkspace';
import { useWorkspaces } from './place/useWorkspaces';
import { PlanCards } from './PlanCards';

const showDeleteWorkspaceActionSheet = (onDelete: () => void) =>
  showMenu([menuRow('Word_Delete', 'trashBin', onDelete)], 'menu_header_title_manage_org');

/** The first step to a new space: the organisation that it is to belong to. */
const Step = ({ isFirst }: { isFirst?: boolean }) => (
  <CardPage title="navigationBar_title_create_space" isFirst={isFirst}>
    <Workspaces />
  </CardPage>
);

export const CreateSpaceSelectTypeFullScreenModal = () => <Step isFirst />;
export const CreateSpaceSelectTypeScreen = () => <Step />;

function Workspaces() {
  const { saved, premium, free, codes, forget } = useWorkspaces();
  const { run, running } = useOneAtATime<string>();
  const check = (name: string, open: () => Promise<unknown>) => ({
    isProgress: running === name,
    onPress: () => void run(() => orTell(open()), name),
  });

  // Without the saved codes a space can be created elsewhere.
  if (saved.is === 'loading') return <Missing of={saved} />;
  if (premium.length + codes.length === 0 && !free) return <PlanCards />;
  return (
    <>
      {premium.map((institute) => (
        <CardItem
          key={`institute ${institute.id}`}
          topLeftIcon={{ src: logoOrDefault(institute.logoUrl) }}
          title={institute.name}
          body={t('body_text_create_for_org')}
          {...check(`institute ${institute.id}`, () => openManaged(institute))}
        />
      ))}
      {codes.map((code) => {
        const name = getNameFromTranslation(code.translations);
        return (
          <CardItem
            key={`code ${code.id}`}
            topLeftIcon={{ src: logoOrDefault(code.logoUrl) }}
            topRightIcon={{
              src: icon('threeDot'),
              accessibilityLabel: `${t('name_more')}, ${name}`,
              onPress: () => showDeleteWorkspaceActionSheet(() => void showDeleteDialogOf(code, forget)),
            }}
            title={name}
            body={t('body_text_create_for_org')}
            {...check(`code ${code.id}`, () => openSaved(code, forget))}
          />
        );
      })}
      {free && (
        <CardItem
          topLeftIcon={{ src: logoOrDefault(free.logoUrl) }}
          title={free.name}
          body={t('body_text_create_for_free')}
          onPress={() => navigate('CreateSpaceEditorScreen', { instituteId: free.id, isPremium: false })}
        />
      )}
      <CardItem
        topLeftIcon={{ src: icon('rowsWithPlus') }}
        title={t('title_text_new_org')}
        body={t('title_text_new_org_sub')}
        onPress={() => navigate('CreateSpaceSelectPlanScreen', { hasFreeWorkspace: free !== undefined })}
      />
    </>
  );
}
