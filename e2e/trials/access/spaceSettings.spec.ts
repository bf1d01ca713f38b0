import { expect } from '../../fixtures';
import { at, open, readable, type Step } from './readable';

/** A screen of the first space, opened by its name. */
const screen =
  (name: string): Step =>
  (page) =>
    page.goto(`/?screen=${name}&link=https://quorvel.example/course/1`);
/** The gate and the roles behind a code. */
const gate: Step[] = [
  (page) => page.goto('/?link=https://quorvel.example/main/search?entryCode=LEARN1'),
  at('Join Space'),
  'Next',
  (page) => expect(page.getByText('You are joining')).toBeVisible(),
];
const space: Step[] = [(page) => page.goto('/?link=https://quorvel.example/course/1'), 'Settings'];
const members = [screen('SpaceSettingsMemberManageScreen'), 'Edit'];

readable([
  ['space settings', 'admin', space, 'Leave Space'],
  ['insights', 'admin', [...space, 'Insights'], 'Open in Desktop Browser'],
  ['space information', 'admin', [screen('SpaceSettingsNameAndLogoScreen')], 'Save'],
  ['live sessions', 'admin', [screen('SpaceSettingsZoomExternalScreen')], 'Connect'],
  ['active space', 'admin', [screen('SpaceSettingsActiveScreen')], 'Space is active.'],
  ['additional features', 'admin', [screen('SpaceSettingsAdditionalFeaturesScreen')], 'Add Content & Survey'],
  ['participant permissions', 'admin', [screen('SpaceSettingsParticipantsPermissionScreen')], 'Allow'],
  ['a permission to write', 'admin', [screen('SpaceSettingsParticipantsPermissionScreen'), 'Allow'], 'Please type'],
  ['roles', 'admin', [screen('SpaceSettingsModifyRoleScreen'), 'Add Role'], 'Access Level'],
  ['members', 'admin', members, 'Confirm'],
  ['level of a member', 'admin', [...members, 'Owner, Emma Carter'], 'Done'],
  ['invite members', 'admin', [screen('SpaceSettingsMemberInviteScreen')], 'Invite Complete'],
  ['ways to invite', 'admin', [screen('SpaceSettingsInviteIntroScreen')], 'Share Admin Code/Link'],
  ['entry code', 'admin', [screen('SpaceSettingsShareEntryCodeScreen')], 'LEARN1'],
  ['blocked members', 'admin', [screen('SpaceSettingsManageBlockMemberScreen')], 'No Blocked Members.'],
  ['joining', 'new', gate, 'You are joining as a Participant'],
  ['choosing a role', 'new', [...gate, 'Next'], 'Student'],
  ['where to create a space', 'admin', [screen('CreateSpaceSelectTypeScreen')], 'New Organization'],
  ['plan of an organisation', 'new', [open, 'Create Space'], 'Create Space in Free Organization'],
  ['code of an organisation', 'admin', [screen('CreateSpaceTypeSpaceCodeScreen')], 'Create Premium Space'],
  ['new space', 'admin', [screen('CreateSpaceEditorScreen')], 'Where will you use the space?'],
  [
    'created space',
    'admin',
    [screen('CreateSpaceCompleteScreen&spaceId=1&instituteId=1&spaceName=Chess')],
    'Next Time',
  ],
]);
