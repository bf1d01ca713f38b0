import { useState, type ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { RemoveButton } from '../../../../components/core/RemoveButton';
import { colorStyles, LineInput, textStyles, TitleBreak } from '../../../../components/FlatStyles';
import { CImage } from '../../../../components/QuorvelDesign';
import { FormButton } from '../../../../components/shared/pages/FormButton';
import { FormPage } from '../../../../components/shared/pages/FormPage';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { getNameFromTranslation } from '../../../../services/text/names';
import type { SpaceDetailDto } from '../../../../wire/records/spaces';
import { levelNames } from '../members/levels';
import { MemberRow } from '../members/MemberRow';
import { StandingPicker } from '../members/StandingPicker';
import { useInvitations } from './useInvitations';

interface Props {
  bar: ReactElement;
  space: SpaceDetailDto;
  /** Nobody was invited: another administrator may have changed the space. */
  onFailure: () => void;
}

export function InvitationForm({ bar, space, onFailure }: Props) {
  const invitations = useInvitations(space, onFailure);
  const { email, isValid, isLookingUp, found, standing, list, add, isAdding } = invitations;
  const [isPicking, setPicking] = useState(false);
  const canAdd = isValid && !isLookingUp && !isAdding && !invitations.isInviting;
  return (
    <FormPage
      bar={bar}
      footer={
        <FormButton
          text={list.length > 0 ? 'freeInvite_button_invite' : 'invite_button_complete'}
          isReady={list.length > 0}
          isBusy={invitations.isInviting}
          onPress={invitations.invite}
        />
      }
    >
      <TouchableOpacity accessibilityRole="button" onPress={() => setPicking(true)} style={styles.standing}>
        <Text numberOfLines={2} style={[textStyles.r_16, styles.chosen, !standing && styles.faint]}>
          {standing
            ? `${getNameFromTranslation(standing.role.translations)} (${t(levelNames[standing.level])})`
            : t('invite_placeholder_authority')}
        </Text>
        <CImage src={picture('forwardArrow_Small')} size="small" />
      </TouchableOpacity>
      <View style={styles.line}>
        <View style={styles.fill}>
          <LineInput
            text={email}
            onChangeText={invitations.setEmail}
            placeholder={t('invite_placeholder_email')}
            keyboardType="email-address"
            autoCapitalize="none"
          />
        </View>
        {isLookingUp || isAdding ? (
          <ActivityIndicator accessibilityLabel={t('name_loading')} color={colorStyles.gray_C7C7C7} />
        ) : (
          <TouchableOpacity
            disabled={!canAdd}
            onPress={add}
            hitSlop={10}
            accessibilityRole="button"
            accessibilityLabel={t('Word_Add')}
          >
            <CImage src={picture(isValid ? 'plusCircle_active' : 'plusCircle_inactive')} />
          </TouchableOpacity>
        )}
      </View>
      {found?.profile && (
        <TouchableOpacity accessibilityRole="button" disabled={!canAdd} onPress={add} style={styles.found}>
          <MemberRow person={{ email, profile: found.profile }} />
        </TouchableOpacity>
      )}
      {list.length > 0 && (
        // What is on its way can't be changed.
        <View style={[styles.list, invitations.isInviting && styles.sending]}>
          <TitleBreak text={t('invite_title_userInvite')} />
          {list.map((invited) => (
            <MemberRow
              key={invited.email}
              person={invited}
              role={getNameFromTranslation(invitations.roleOf(invited).translations)}
            >
              <Text style={textStyles.r_12}>{t(levelNames[invited.level])}</Text>
              <RemoveButton name={invited.email} onPress={() => invitations.remove(invited)} style={styles.remove}>
                <CImage src={picture('closeButton_Tag')} size="small" />
              </RemoveButton>
            </MemberRow>
          ))}
        </View>
      )}
      <StandingPicker
        isOpen={isPicking}
        levels={['admin', 'participant']}
        roles={space.roles}
        // Whoever invites a class finds what the last one got: the wheels would begin with an administrator each time.
        start={standing ?? list[0]}
        onClose={() => setPicking(false)}
        onDone={invitations.setStanding}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  standing: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colorStyles.gray_C7C7C7,
  },
  chosen: { flexShrink: 1 },
  faint: { color: colorStyles.gray_C7C7C7 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 16, marginTop: 16 },
  fill: { flex: 1 },
  found: {
    marginTop: 16,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: colorStyles.gray_F0F0F0,
    backgroundColor: colorStyles.white,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.08)',
  },
  list: { marginTop: 24, marginHorizontal: -16 },
  sending: { pointerEvents: 'none' },
  remove: { marginLeft: 12 },
});
