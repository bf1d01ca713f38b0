import type { IconName } from '../../../../components/QuorvelDesign';
import type { TextKey } from '../../../../i18n';
import type { RouteName } from '../../../../services/navigation/routes';
import type { PermissionKind } from './rights';

export interface Row {
  title: TextKey;
  /** For those who may only look. */
  titleForOthers?: TextKey;
  icon: IconName;
  opens: Extract<RouteName, `SpaceSettings${string}`>;
  permission: PermissionKind;
}

export const ofSpace: Row[] = [
  {
    title: 'navigationBar_title_edit_space_info',
    titleForOthers: 'navigationBar_title_space_info',
    icon: 'information',
    opens: 'SpaceSettingsNameAndLogoScreen',
    permission: 'all',
  },
  {
    title: 'D060_020_010_list_liveSessions',
    icon: 'microphone',
    opens: 'SpaceSettingsZoomExternalScreen',
    permission: 'cocreate',
  },
  {
    title: 'label_text_active_inactive',
    icon: 'sleep',
    opens: 'SpaceSettingsActiveScreen',
    permission: 'all_admin',
  },
  {
    title: 'D050_040_nav_title_permission',
    icon: 'personWithLock',
    opens: 'SpaceSettingsParticipantsPermissionScreen',
    permission: 'premium_admin',
  },
  {
    title: 'D060_020_010_list_roles',
    icon: 'personWithTag',
    opens: 'SpaceSettingsModifyRoleScreen',
    permission: 'all_admin',
  },
  {
    title: 'Word_Additional_Features',
    icon: 'toggle',
    opens: 'SpaceSettingsAdditionalFeaturesScreen',
    permission: 'premium_admin',
  },
];

export const ofMembers: Row[] = [
  {
    title: 'D060_020_010_list_editMembers',
    titleForOthers: 'manageFree_menu_memberList',
    icon: 'people',
    opens: 'SpaceSettingsMemberManageScreen',
    permission: 'all',
  },
  {
    title: 'D060_020_010_list_inviteMembers',
    icon: 'personWithPlus',
    opens: 'SpaceSettingsMemberInviteScreen',
    permission: 'all_admin',
  },
  {
    title: 'D060_020_010_list_invitationCode',
    icon: 'ticket',
    opens: 'SpaceSettingsInviteIntroScreen',
    permission: 'all_admin',
  },
  {
    title: 'D060_020_010_list_blocked',
    icon: 'slashedCircle',
    opens: 'SpaceSettingsManageBlockMemberScreen',
    permission: 'all_admin',
  },
];
