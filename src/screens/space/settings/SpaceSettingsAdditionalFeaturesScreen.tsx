import { StyleSheet, View } from 'react-native';

import { ListItemF } from '../../../components/LightDesign';
import { icon, Menu, NavigationBar } from '../../../components/QuorvelDesign';
import { Missing } from '../../../components/shared/loading/LoadedList';
import { FormPage } from '../../../components/shared/pages/FormPage';
import { t } from '../../../i18n';
import { navigate } from '../../../services/navigation/QuorvelNavigationModule';
import { useSpaceRecord } from '../../../services/spaces/useSpaceRecord';
import { StateAtoms, useAtomValue } from '../../../state';
import { CoursePlan } from '../../../wire/spaces';
import { FeaturePreview } from './features/FeaturePreview';
import { useSpaceSwitch } from './features/useSpaceSwitch';

const explain = () => navigate('ExplainCourseworkFullScreenModal');

/** Contents and surveys, which a premium space may have and leave out. */
export function SpaceSettingsAdditionalFeaturesScreen() {
  const { isOn, row } = useSpaceSwitch({
    setting: 'isCourseworkActive',
    questionFor: (next) =>
      next
        ? undefined
        : {
            title: 'D050_040_dialog_title',
            text: 'D050_040_dialog_description',
            action: 'D050_040_dialog_confirm',
            isActionInCapitals: true,
          },
  });
  return (
    <FormPage
      bar={
        <NavigationBar
          hasDivider
          title={t('Word_Additional_Features')}
          rightBtnIcon={icon('information')}
          rightBtnLabel={t('Word_More')}
          rightBtnOnPress={explain}
        />
      }
    >
      <FeaturePreview feature="additional_feature" isOn={isOn} />
      <View style={styles.below}>
        <Feature>
          <ListItemF
            {...row}
            title={t('D050_040_switch_title')}
            description={t(isOn ? 'D050_040_switch_description_on' : 'D050_040_switch_description_off')}
          />
        </Feature>
      </View>
    </FormPage>
  );
}

/** The switch for those who may have the feature; the others learn what it is. */
function Feature({ children }: { children: React.ReactElement }) {
  const isPremium = useAtomValue(StateAtoms.SpacesAtom.selectedSpace)?.plan === CoursePlan.Premium;
  const record = useSpaceRecord();
  if (isPremium && record.is !== 'there') return <Missing of={record} />;
  if (isPremium && record.data?.institute.useCoursework) return children;
  return (
    <Menu
      title={{ value: t('D050_040_switch_title') }}
      subTitle={{ value: t('D050_040_switch_description_off') }}
      button={{ text: t('Word_More'), onPress: explain }}
    />
  );
}

const styles = StyleSheet.create({ below: { minHeight: 64, marginTop: 12 } });
