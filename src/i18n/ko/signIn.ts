import type { signIn as English } from '../en/signIn';

export const signIn: Record<keyof typeof English, string> = {
  // Sign-in main screen
  B010_010_text_introduce_quorvel: '소통, 모든 교육의 시작',
  B010_010_text_auth_main_header2: '쿼르벨 계정이 이미 있나요?',
  B010_010_text_auth_main_header1: '쿼르벨에 처음 오셨나요?',

  // Sign in
  B030_040_A020_text_already_registered_email: '이미 등록된 이메일입니다.',
  signin_toast_iOS13: '애플로 시작하기는 iOS 13 이상에서만 이용 가능합니다.',
  B010_010_text_auth_signin_header2: '쿼르벨 계정을 이용해 들어가보세요.',
  B010_010_text_auth_signin_forgot_password: '비밀번호가 생각나지 않나요?',
  B010_010_text_auth_signin_have_trouble: '로그인에 어려움이 있나요?',
  emailStart_toast_wrongEmailPassword: '이메일 또는 비밀번호가 올바르지 않습니다.',
  resetPassword_error_unregisteredEmail: '등록되지 않은 이메일입니다.',
  B010_010_text_auth_sso_header: '기관 선택하기',
  H010_070_A090_dialog_sso_description: '본인 확인을 위해 다시 로그인해주세요.',
  partner_question_title: '다른 계정으로 로그인할까요?',
  partner_question_text: '지금 사용 중인 계정에서는 로그아웃돼요.',
  partner_question_unasked: '링크를 통해 로그인하려고 해요. 방금 직접 요청한 경우에만 계속해 주세요.',

  // Sign up
  B010_010_text_auth_signup_header2: '몇 가지 정보로 쿼르벨 계정을 만들어보세요!',
  signup_error_registeredEmail: '이미 등록된 이메일입니다.',
  password_LengthCheck: '최소 10자 이상',
  password_AlphabetNumberCheck: '영어 대문자, 소문자, 숫자, 특수문자 중 2종류 조합',
  password_kinds: '띄어쓰기 없이 영어, 숫자, 특수문자 중 2종류 이상을 섞어주세요.',
  signup_error_blockEmail: '관리자에 의해 차단된 이메일입니다.',
  signup_toast_sign_in_now: '계정을 만들었어요. 이제 로그인할 수 있어요.',

  // Verify the address
  B010_010_text_auth_verify_email_description1: '1. 인증 요청 이메일을 발송했어요!',
  B010_010_text_auth_verify_email_description2: '2. 메일을 확인해주세요.',
  B010_010_text_auth_verify_email_description3: '3. 인증 완료 버튼을 눌러주세요.',
  B010_010_text_auth_verify_email_confirm_spam: '메일이 오지 않았나요? 스팸함을 확인해주세요!',
  B010_010_text_auth_verify_email_verification_complete: '인증 완료하기',
  B010_010_text_auth_verify_email_reset_email: '이메일 다시보내기',
  B030_040_A030_toast_text_email_verified: '이메일 등록이 완료되었습니다.',
  B030_040_A030_toast_text_email_not_verified: '이메일 인증이 완료되지 않았습니다.',
  B030_040_A030_toast_text_email_sent: '이메일이 재전송되었습니다.',
  B030_040_A030_toast_text_email_already_sent: '이메일이 이미 전송되었습니다. 잠시 후 다시 시도해주세요.',

  // Terms
  B010_010_text_terms_of_agreement_all: '모든 약관에 동의합니다.',
  B010_010_text_terms_of_agreement: '쿼르벨 %{terms}에 동의합니다.',
  B010_010_text_terms_of_14_years_old: '만 14세 이상 회원입니다.',
  B010_010_text_terms_of_marketing: '쿼르벨 %{terms}에 동의합니다.',
  B010_010_text_navigation_title: '이용약관',
  B010_010_text_guidance_bullet: '필수 항목을 확인해주세요.',

  // First profile
  navigationBar_title_register_profile: '내 정보 등록하기',
  B020_text_profile_input_description: '서비스 이용을 위해 다음 정보를 적어주세요.',
  example_firstName: '길동',
  example_lastName: '홍',
  B020_text_profile_from_apple: 'Apple에서 가져온 정보 입니다',

  // Forgotten password
  B010_010_text_auth_reset_password_header: '비밀번호 변경하기',
  B010_010_text_auth_reset_password_description1:
    '걱정 마세요!\nQUORVEL 계정에 등록된 이메일 주소를 입력하면 암호를 변경할 수 있는 링크를 보내드려요.',
  B010_010_text_auth_reset_password_description2: '이메일을 보냈어요!\n비밀번호를 변경해주세요.',
  B010_010_text_auth_reset_password_description3: '%{args1}은 아래 %{args2} 로그인으로 가입한 계정입니다.',
  B010_010_text_auth_reset_password_description4: '%{args1}은 %{args2}에서 가입된 계정입니다.',
  resetPassword_toast_sendEmail: '비밀번호 재설정 이메일을 전송했습니다.',
  resetPassword_toast_failSendEmail: '이메일 전송을 실패했습니다.',
};
