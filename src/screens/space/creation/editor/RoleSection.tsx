import { StyleSheet, View } from 'react-native';

import { BadgeA } from '../../../../components/LightDesign';
import { TextInputTitle } from '../../../../components/QuorvelDesign';
import { t, type TextKey } from '../../../../i18n';
import { getNameFromTranslation } from '../../../../services/text/names';
import { PolicyValue } from '../../../../wire/limits';
import { NameList } from './NameList';
import { Choice, Example, Nudge, Section, Subtitle } from './parts';
import type { SectionProps } from './SpaceSection';

const levels = [
  {
    roles: 'adminRoles',
    title: 'Word_Admin',
    badge: 'ROLE_ADMIN',
    placeholder: 'textInput_placeholder_write_admin_role',
  },
  {
    roles: 'participantRoles',
    title: 'Word_Participant',
    badge: 'ROLE_PARTICIPANT',
    placeholder: 'textInput_placeholder_write_participant_role',
  },
] as const satisfies { title: TextKey; placeholder: TextKey; [more: string]: string }[];

export const RoleSection = ({ draft, edit }: SectionProps) => (
  <Section number={2} title="Word_Role">
    <Subtitle text="subTitle_text_what_is_role" />
    <Nudge text="nudge_allow_what_is_role" />
    <Example of="Role" />
    {levels.map(({ roles, title, badge, placeholder }) => (
      <View key={roles} style={styles.level}>
        <View style={styles.badge}>
          <BadgeA type={badge} text={t(title)} />
        </View>
        <NameList
          draft={draft}
          edit={edit}
          list={roles}
          placeholder={placeholder}
          maxCharacter={PolicyValue.ROLE_NAME_MAX_LENGTH}
          lastOne="roleFree_toast_lastRole"
          taken="freeRole_toast_roleAlreadyExist"
        />
      </View>
    ))}
    <TextInputTitle title={t('subTitle_text_whats_my_role')} isRequired />
    <Choice
      label={t('subTitle_text_whats_my_role')}
      options={draft.adminRoles.map((role) => ({
        name: getNameFromTranslation(role.translations),
        isChosen: role === draft.ownRole,
        choose: () => edit({ ownRole: role }),
      }))}
    />
  </Section>
);

const styles = StyleSheet.create({
  level: { gap: 8, marginTop: 8 },
  badge: { alignSelf: 'flex-start' },
});
