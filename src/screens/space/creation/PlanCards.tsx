import { icon, SubColor } from '../../../components/QuorvelDesign';
import { t, type TextKey } from '../../../i18n';
import { navigate } from '../../../services/navigation/QuorvelNavigationModule';
import { CardItem } from './CardItem';

interface Props {
  /** Nobody has more than one free organisation. */
  hasFreeWorkspace?: boolean;
  freeBody?: TextKey;
}

/** A new organisation is free, or one that a code opens. */
export const PlanCards = ({ hasFreeWorkspace, freeBody = 'title_text_create_space_free_org_sub' }: Props) => (
  <>
    <CardItem
      topLeftIcon={{
        src: icon('present', { color: hasFreeWorkspace ? 'neutral-40' : SubColor['sub-peach'], solid: true }),
      }}
      title={t('title_text_create_space_free_org')}
      body={t(freeBody)}
      state={hasFreeWorkspace ? 'disabled' : 'enabled'}
      onPress={() => navigate('CreateSpaceEditorScreen', { isFirstTimeToCreate: true })}
    />
    <CardItem
      topLeftIcon={{ src: icon('diamond', { color: SubColor['sub-blue'], solid: true }) }}
      title={t('title_text_create_space_premium_org')}
      body={t('title_text_create_space_premium_org_sub')}
      onPress={() => navigate('CreateSpaceTypeSpaceCodeScreen')}
    />
  </>
);
