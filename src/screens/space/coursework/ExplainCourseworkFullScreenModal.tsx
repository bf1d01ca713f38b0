import { ScrollView, StyleSheet, View } from 'react-native';

import { BodyText3, CaptionText1, ContainerColors, SubtitleText1 } from '../../../components/LightDesign';
import { Bar, FetchImage, Icon, Page } from '../../../components/QuorvelDesign';
import { t, type TextKey } from '../../../i18n';
import { picture } from '../../../pictures';
import { StateAtoms, useAtomValue } from '../../../state';
import { Language } from '../../../wire/accounts';
import { CoursePlan } from '../../../wire/spaces';

const explanations = [
  ['D050_040_dialog_explain_main_1_title', 'D050_040_dialog_explain_main_1_description'],
  ['D050_040_dialog_explain_main_2_title', 'D050_040_dialog_explain_main_2_description'],
] satisfies [TextKey, TextKey][];

const kinds = [
  ['Word_Zoom_Session', 'D050_040_dialog_explain_sub_1_description'],
  ['Word_VOD', 'D050_040_dialog_explain_sub_2_description'],
  ['Word_URL', 'D050_040_dialog_explain_sub_3_description'],
  ['Word_Quiz', 'D050_040_dialog_explain_sub_4_description'],
  ['Word_Note', 'D050_040_dialog_explain_sub_5_description'],
] satisfies [TextKey, TextKey][];

/** Shows administrators of a basic space what coursework would offer them. */
export function ExplainCourseworkFullScreenModal() {
  const isKorean = useAtomValue(StateAtoms.UserAtom.state)?.language === Language.Korean;
  const isBasic = useAtomValue(StateAtoms.SpacesAtom.selectedSpace)?.plan === CoursePlan.Basic;
  return (
    <Page>
      <Bar size="large" hasDivider title={t('titleBra_title_use_content_feature')} />
      <ScrollView>
        <FetchImage
          source={picture(isKorean ? 'img_coursework_modal_mobile_ko' : 'img_coursework_modal_mobile_en')}
          style={styles.picture}
        />
        <View style={styles.texts}>
          {isBasic && (
            <SubtitleText1 bold="semi-bold" color="primary">
              {t('D050_040_dialog_explain_coursework_free')}
            </SubtitleText1>
          )}
          {explanations.map(([title, description]) => (
            <View key={title}>
              <SubtitleText1 accessibilityRole="header" bold="semi-bold" color="primary" margin={{ bottom: 8 }}>
                {t(title)}
              </SubtitleText1>
              <BodyText3 color="primary">{t(description)}</BodyText3>
            </View>
          ))}
          <View style={styles.kinds}>
            {kinds.map(([name, description]) => (
              <View key={name} style={styles.kind}>
                <Icon name="dot" size={18} />
                <View style={styles.kindTexts}>
                  <CaptionText1 bold="semi-bold" color="primary">
                    {t(name)}
                  </CaptionText1>
                  <CaptionText1 color="primary">{t(description)}</CaptionText1>
                </View>
              </View>
            ))}
          </View>
        </View>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: 214 },
  texts: { gap: 24, padding: 16 },
  kinds: { gap: 16, padding: 16, borderRadius: 12, backgroundColor: ContainerColors.f2f3f7 },
  kind: { flexDirection: 'row', gap: 4 },
  kindTexts: { flex: 1 },
});
