import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { colorStyles, LineInput, RectangleButton, textStyles } from '../../../../components/FlatStyles';
import { TextInputD } from '../../../../components/LightDesign';
import { CImage } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { createNewForms, useForm } from '../../../../services/writing/useForm';
import { Permission } from '../../../../wire/spaces';
import type { RoleDraft } from './checkRole';

interface Props {
  spaceId: number;
  /** The languages in which the space names its roles. */
  languages: string[];
  /** Whose role it was to be when the form was closed last. */
  chosen?: Permission;
  onChoose: (permission?: Permission) => void;
  /** Gives whether there is such a role now. */
  onAdd: (draft: RoleDraft) => Promise<boolean>;
  onClose: () => void;
}

const levels = { [Permission.Admin]: 'Word_Admin', [Permission.Participant]: 'Word_Participant' } as const;
const permissions = [Permission.Admin, Permission.Participant];

const forms = createNewForms<RoleDraft>();

export function AddRoleForm({ spaceId, languages, chosen, onChoose, onAdd, onClose }: Props) {
  const { fields, edit, save, isBusy } = useForm(
    { names: languages.map(() => ''), permission: chosen },
    forms(`space ${spaceId}`),
  );
  const { names, permission } = fields;
  const choose = (level?: Permission) => {
    edit({ permission: level });
    onChoose(level);
  };
  const end = () => {
    onChoose();
    onClose();
  };
  return (
    <View style={styles.form}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={t('name_close')}
        hitSlop={12}
        onPress={onClose}
        style={styles.close}
      >
        <CImage src={picture('closeButton')} size="small" />
      </TouchableOpacity>
      {languages.map((language, index) => (
        <View key={language}>
          <Text style={textStyles.r_16}>{t('role_name_defualt_language')}</Text>
          <LineInput
            text={names[index] ?? ''}
            onChangeText={(name) =>
              edit((now) => ({ names: now.names.map((old, place) => (place === index ? name : old)) }))
            }
            placeholder={t('E040_placeholder_role')}
            accessibilityLabel={`${t('role_name_defualt_language')} (${language})`}
          />
        </View>
      ))}
      <View>
        <Text style={textStyles.r_16}>{t('role_authority')}</Text>
        <TextInputD
          pickerData={permissions.map((one) => t(levels[one]))}
          defaultItem={permission && t(levels[permission])}
          accessibilityLabel={t('role_authority')}
          onPressDone={(text) => choose(permissions.find((one) => t(levels[one]) === text))}
        >
          <View style={styles.level}>
            <Text style={[styles.chosen, permission ? textStyles.r_16 : [textStyles.b_16, styles.faint]]}>
              {t(permission ? levels[permission] : 'role_authority_Placeholder')}
            </Text>
            <CImage src={picture('forwardArrow_Small')} size="small" />
          </View>
        </TextInputD>
      </View>
      <RectangleButton
        label={t('add_member_role')}
        leftIcon={picture('IC_COMMON_WHITE_PLUS_BUTTON_15x15')}
        loading={isBusy}
        style={styles.add}
        onPress={() => save(onAdd, end)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: {
    gap: 24,
    marginVertical: 24,
    padding: 16,
    paddingTop: 20,
    borderRadius: 5,
    backgroundColor: colorStyles.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.15)',
  },
  close: { position: 'absolute', top: 20, right: 16, zIndex: 1 },
  level: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    marginTop: 10,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colorStyles.gray_C7C7C7,
  },
  chosen: { flexShrink: 1 },
  faint: { color: colorStyles.gray_C7C7C7 },
  add: { backgroundColor: colorStyles.gray_4B4B4B },
});
