import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { RemoveButton } from '../../../components/core/RemoveButton';
import { colorStyles, RectangleButton, textStyles, TitleBreak } from '../../../components/FlatStyles';
import { CImage, NavigationBar } from '../../../components/QuorvelDesign';
import { Missing } from '../../../components/shared/loading/LoadedList';
import { FormPage } from '../../../components/shared/pages/FormPage';
import { t } from '../../../i18n';
import { picture } from '../../../pictures';
import { getNameFromTranslation } from '../../../services/text/names';
import type { RoleResponseDto } from '../../../wire/records/roles';
import type { SpaceDetailDto } from '../../../wire/records/spaces';
import { Permission } from '../../../wire/spaces';
import { AddRoleForm } from './roles/AddRoleForm';
import { languagesOf, useRoles } from './roles/useRoles';

/** What the members of a space are called, by what they may do. */
export function SpaceSettingsModifyRoleScreen() {
  const { record, add, remove } = useRoles();
  return (
    <FormPage bar={<NavigationBar hasDivider title={t('edit_role')} />}>
      {record.is === 'there' ? (
        <Roles
          space={record.data}
          onAdd={(...role) => add(record.data, ...role)}
          onRemove={(role) => void remove(role)}
        />
      ) : (
        <Missing of={record} />
      )}
    </FormPage>
  );
}

interface Props {
  space: SpaceDetailDto;
  onAdd: React.ComponentProps<typeof AddRoleForm>['onAdd'];
  onRemove: (role: RoleResponseDto) => void;
}

const sections = [
  { title: 'course_admin', of: Permission.Admin },
  { title: 'course_participants', of: Permission.Participant },
] as const;

function Roles({ space, onAdd, onRemove }: Props) {
  const [isAdding, setAdding] = useState(false);
  const [chosen, setChosen] = useState<Permission>();
  const languages = languagesOf(space);
  return (
    <>
      <Text style={textStyles.r_14}>{t('add_member_role_sub')}</Text>
      {isAdding ? (
        <AddRoleForm
          spaceId={space.id}
          languages={languages}
          chosen={chosen}
          onChoose={setChosen}
          onAdd={onAdd}
          onClose={() => setAdding(false)}
        />
      ) : (
        <RectangleButton
          label={t('add_member_role')}
          leftIcon={picture('plus')}
          style={styles.add}
          onPress={() => setAdding(true)}
        />
      )}
      {sections.map(({ title, of }) => (
        <View key={of} style={styles.section}>
          <TitleBreak text={t(title)} />
          {space.roles
            .filter(({ permission }) => permission === of)
            .map((role) => (
              <RoleRow key={role.id} role={role} languages={languages} onRemove={onRemove} />
            ))}
        </View>
      ))}
    </>
  );
}

interface RowProps extends Pick<Props, 'onRemove'> {
  role: RoleResponseDto;
  languages: string[];
}

const RoleRow = ({ role, languages, onRemove }: RowProps) => (
  <View style={styles.row}>
    {languages.map((language) => (
      <Text key={language} style={[textStyles.r_14, styles.name]}>
        {getNameFromTranslation(role.translations, language)}
      </Text>
    ))}
    <RemoveButton name={getNameFromTranslation(role.translations)} onPress={() => onRemove(role)}>
      <CImage src={picture('closeButton')} size="small" />
    </RemoveButton>
  </View>
);

const styles = StyleSheet.create({
  add: { marginVertical: 24, backgroundColor: colorStyles.gray_4B4B4B },
  section: { marginHorizontal: -16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60, paddingHorizontal: 16 },
  name: { flex: 1 },
});
