import type { spaceSettings as English } from '../en/spaceSettings';

export const spaceSettings: Record<keyof typeof English, string> = {
  // Settings tab
  menu_header_title_space_settings: '공간 설정',
  navigationBar_title_edit_space_info: '공간 정보',
  navigationBar_title_space_info: '공간 정보',
  D060_020_010_list_liveSessions: '실시간 강의',
  label_text_active_inactive: '활동/종료',
  D050_040_nav_title_permission: '참여자 권한',
  D060_020_010_list_roles: '역할',
  manageFree_menu_memberList: '구성원',
  D060_020_010_list_editMembers: '구성원 관리',
  menu_header_title_member_settings: '구성원 설정',
  D060_020_010_list_inviteMembers: '구성원 초대',
  D060_020_010_list_invitationCode: '초대 코드/링크',
  D060_020_010_list_blocked: '차단 목록 관리',
  menu_header_title_other_settings: '기타 설정',
  label_text_leave_space: '공간 나가기',
  label_text_delete_space: '공간 삭제하기',
  button_text_leave_space: '나가기',
  button_text_delete_space: '삭제하기',
  dialog_title_leave_space: '공간 나가기',
  dialog_content_leave_space: '공간을 나가기 전에 아래 내용을 확인해주세요.',
  dialog_bullet_1_leave_space: '동영상 시청 기록이 모두 삭제돼요.',
  dialog_bullet_2_leave_space:
    '내가 쓴 게시글과 댓글은 공간에 그대로 남아요.\n남기고 싶지 않은 글은 나가기 전에 삭제해주세요.',
  dialog_bullet_3_leave_space: '공간에 다시 참여하려면 관리자에게 초대나 [초대 코드]를 요청해주세요.',
  dialog_button_1_leave_space: '나가기',
  freeDelete_alert_deleteClass: '공간을 완전히 삭제할까요? 삭제한 공간은 되돌릴 수 없어요.',
  toast_message_complete_delete_space: '공간을 삭제했어요.',
  blank_subTitle_1_analytics: 'PC 웹에서 열어주세요',
  premiumLeave_toast_lastOwnerLeave: '소유자가 한 명 이상 필요해요.\n다른 구성원을 소유자로 지정해주세요.',

  // Active or not
  freeActive_title_active: '공간 상태',
  freeActive_sub_active: '활동 중인 공간이에요.',
  freeActive_sub_inactive: '종료된 공간이에요.',
  dialog_title_active_space: '공간 활동을 다시 시작할까요?',
  dialog_content_active_space: '활동을 다시 시작하면 요금이 청구돼요.',
  dialog_button_1_active_space: '확인',
  dialog_title_inactive_space: '공간을 종료할까요?',
  dialog_content_inactive_space: '종료된 공간에서는 읽기만 할 수 있어요.',
  dialog_button_1_inactive_space: '확인',
  freeActive_toast_beActive: '공간 활동을 다시 시작했어요.',
  freeActive_toast_beInactive: '공간을 종료했어요.',
  F010_060_toast_inactive_exist_session: '진행 중인 실시간 강의를 먼저 종료해주세요.',

  // Content and surveys on or off
  D050_040_switch_title: '콘텐츠와 설문 사용하기',
  D050_040_switch_description_on: '지금 사용하고 있어요. 끄면 사용할 수 없어요.',
  D050_040_switch_description_off: '지금은 사용하지 않아요. 켜면 사용할 수 있어요.',
  D050_040_dialog_title: '기능을 끌까요?',
  D050_040_dialog_description:
    '콘텐츠와 설문은 그대로 보관돼요. 다만 이제부터 참여자에게는 콘텐츠 탭과 설문 탭이 보이지 않아요.',
  D050_040_dialog_confirm: '끄기',

  // What participants may upload
  toast_message_warning_participants_permission: '한번 허용한 권한은 되돌릴 수 없어요!',
  D050_040_switch_title_permission: '콘텐츠 업로드 허용하기',
  D050_040_switch_description_permission: '참여자도 콘텐츠를 올리고 대시보드를 볼 수 있어요.',
  D050_040_dialog_input_placeHolder: '권한 허용',
  D050_040_dialog_title_spaceName: '콘텐츠 업로드를 허용할까요?',
  D050_040_dialog_description_spaceName:
    '이제부터 참여자도 콘텐츠를 올릴 수 있어요. 한번 허용한 권한은 되돌릴 수 없으니 주의해주세요.',
  D050_040_dialog_input_title_1: '계속하려면',
  D050_040_dialog_input_title_2: ' ‘권한 허용’',
  D050_040_dialog_input_title_3: '을 입력해주세요',

  // Zoom accounts
  D060_020_030_subTitle_myHostAccount: '내 호스트 계정',
  D060_020_030_subTitle_connectedAccounts: '연결된 호스트 계정',
  D060_020_030_list_empty: '아직 연결된 계정이 없어요.',
  D060_020_030_list_myAccount_description: '실시간 강의에서 사용할 줌 계정을 연결해주세요',
  D060_020_030_list_myAccount_connectedDescription: '%{email} 계정에 %{date} 연결되었습니다.',
  D060_020_030_list_myAccount_connect: '연결하기',
  D060_020_030_list_myAccount_disconnect: '연결 해제하기',
  classMain_toast_takenHost: '해당 Zoom 계정은 이미 다른 쿼르벨 계정과 연동되어 있어 사용할 수 없습니다.',

  // Name and logo
  title_text_space_name: '공간 이름',
  title_text_owner_name: '대표자 이름',
  button_text_save_space_info: '저장하기',
  classMenu_toast_saved: '저장했어요.',

  // Members
  freeLeave_toast_lastOwnerLeave: '소유자가 한 명 이상 필요해요.\n다른 구성원을 소유자로 지정해주세요.',
  freeMember_alert_changeAuthority:
    '%{newAuthority}로 변경하면, 다시 %{presentAuthority}로 변경할 권한이 사라집니다. 그래도 진행하겠습니까?',
  D060_dialog_cancel_invitation_title: '초대를 취소할까요?',
  D060_dialog_cancel_invitation_description: '취소한 뒤 다시 초대하려면 [설정 > 구성원 초대]를 이용해주세요.',
  D060_dialog_remove_member_title: '구성원을 내보낼까요?',
  D060_dialog_remove_member_description:
    '%{name} 님을 내보낼까요? 차단 해제는 [설정 > 차단 목록 관리]에서 수정할 수 있어요.',
  D060_blank_no_participant_title: '구성원이 없어요',
  D060_blank_no_participant_description: '공간에 구성원을 초대하고\n함께 시작해보세요.',
  freeMember_picker_owner: '소유자',
  freeMember_picker_admin: '관리자',

  // Invite members
  invite_toast_email: '초대할 이메일을 입력해주세요.',
  invite_toast_alreadyParticipating: '이미 참여하고 있는 구성원이에요.',
  freeInvite_toast_block: '차단된 구성원은 공간에 참여할 수 없어요.',
  roleFree_toast_authority: '권한을 선택해주세요.',
  Invite_toast_alreadyAdded: '이미 추가한 이메일이에요.',
  freeInvite_button_inviteComplete: '초대를 보냈어요.',
  invite_placeholder_authority: '역할/권한 선택',
  invite_placeholder_email: '이메일',
  invite_title_userInvite: '초대할 구성원',
  invite_button_complete: '초대 완료',
  freeInvite_button_invite: '초대하기',

  // Blocked members
  freeBlock_alert_remove_blockList: '%{name} 님을 차단해제 하겠습니까?',
  D050_010_A060_toast_unblocked: '차단을 해제했어요.',
  block_list_manage: '차단 목록 관리',
  block_list_sub: '차단된 구성원은 공간에 참여할 수 없어요.',
  freeBlock_title_blockList: '차단 목록',
  freeBlock_button_unblock: '차단 해제하기',
  D050_010_A190_text_block_list_empty: '차단된 구성원이 없어요.',

  // Ways to invite
  manageFree_invitation_sub: '공간에 구성원을 초대해보세요.',
  invite_title_shareAdmin: '관리자 코드/링크 공유하기',
  invite_title_shareParticipant: '참여자 코드/링크 공유하기',
  code_admits_as: '이 코드를 쓰면 %{level}로 들어와요.',

  // Roles
  edit_role: '역할',
  add_member_role_sub: '공간에 어울리는 역할을 만들어보세요.',
  course_admin: '관리자',
  course_participants: '참여자',
  add_member_role: '역할 추가하기',
  role_name_defualt_language: '역할 이름',
  E040_placeholder_role: '예) 선생님, 학생',
  role_authority: '권한',
  role_authority_Placeholder: '권한 선택하기',
  F010_toastAlert_roleNumber_admin: '관리자 역할은 100개까지 만들 수 있어요.',
  F010_toastAlert_roleNumber_participant: '참여자 역할은 100개까지 만들 수 있어요.',
  roleFree_toast_roleName: '역할 이름을 입력해주세요.',
  roleFree_placeholder_authority: '권한을 선택해주세요.',
  roleFree_toast_roleName_length: '역할 이름은 20자까지 쓸 수 있어요.',
  roleFree_toast_language: '역할 이름을 모두 입력해주세요.',
  freeRole_toast_roleAlreadyExist: '이미 있는 역할이에요.',
  freeRole_toast_cannotDelete_server: '이 역할을 맡고 있는 구성원이 있어요.',
  freeRole_toast_atLeastOne: '권한마다 역할이 하나 이상 필요해요.',

  // Codes and links
  entry_code_active: '사용 중인 코드예요.',
  entry_code_inactive: '사용하지 않는 코드예요.',
  entry_code_active_inactive: '코드/링크 사용하기',
  admin_entrance_code: '관리자 코드',
  participant_entrance_code: '참여자 코드',
  B011_copied: '%{arg}가 복사되었습니다',
  admin_entrance_link: '관리자 링크',
  participant_entrance_link: '참여자 링크',
  copy_admin_entrance: '관리자 코드/링크 복사하기',
  copy_participant_entrance: '참여자 코드/링크 복사하기',
  leak_link_question: '새 코드/링크가 필요한가요?',
  refresh_text: '코드 새로 만들기',
  freeCode_alert_refresh: '새로 만들면 이전 코드와 링크는 쓸 수 없어요.',
  dialog_title_switch_entry_code: '초대 코드를 새로 만들까요?',
};
