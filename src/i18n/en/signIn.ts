export const signIn = {
  // Sign-in main screen
  B010_010_text_introduce_quorvel: 'All Learning Begins with Communication',
  B010_010_text_auth_main_header2: 'Already have an account?',
  B010_010_text_auth_main_header1: 'First time on QUORVEL?',

  // Sign in
  B030_040_A020_text_already_registered_email: 'This email is already registered.',
  signin_toast_iOS13: 'Signing in with Apple is only available with iOS 13.0 or later.',
  B010_010_text_auth_signin_header2: 'Log in with your QUORVEL account',
  B010_010_text_auth_signin_forgot_password: 'Forgot your password?',
  B010_010_text_auth_signin_have_trouble: 'Having trouble signing in?',
  emailStart_toast_wrongEmailPassword: 'Incorrect email address or password.',
  resetPassword_error_unregisteredEmail: 'Email not registered with QUORVEL',
  B010_010_text_auth_sso_header: 'Select Organization',
  H010_070_A090_dialog_sso_description: "Sign in again to confirm that it's you.",
  partner_question_title: 'Sign in with another account?',
  partner_question_text: 'You will be signed out of the account that you are using now.',
  partner_question_unasked: 'A link wants to sign you in. Go on only if you have just asked for it yourself.',

  // Sign up
  B010_010_text_auth_signup_header2: 'Start with a few simple steps!',
  signup_error_registeredEmail: 'Registered email address.',
  password_LengthCheck: 'At least 10 characters. ',
  password_AlphabetNumberCheck:
    'Password must include at least 2 of the following: uppercase letters, lowercase letters, numbers, and special characters',
  password_kinds: 'Mix at least two of these, without blanks: letters, numbers, special characters.',
  signup_error_blockEmail: 'Email blocked by the Admin.',
  signup_toast_sign_in_now: 'Your account has been created. You can sign in now.',

  // Verify the address
  B010_010_text_auth_verify_email_description1: '1. We have sent you an email requesting verification!',
  B010_010_text_auth_verify_email_description2: '2. Check your email inbox. ',
  B010_010_text_auth_verify_email_description3: '3. Press the Verification Complete button.',
  B010_010_text_auth_verify_email_confirm_spam: "Didn't receive an email? Please check your spam folder.\n",
  B010_010_text_auth_verify_email_verification_complete: 'Verification Complete',
  B010_010_text_auth_verify_email_reset_email: 'Resend Email',
  B030_040_A030_toast_text_email_verified: 'Your email has been registered.',
  B030_040_A030_toast_text_email_not_verified: "Email hasn't been verified.",
  B030_040_A030_toast_text_email_sent: 'Email sent!',
  B030_040_A030_toast_text_email_already_sent: 'Email has already been sent. Please try again later.',

  // Terms
  B010_010_text_terms_of_agreement_all: 'I have read and agree to all of the following.',
  B010_010_text_terms_of_agreement: 'I have read and agree to QUORVEL`s %{terms}.',
  B010_010_text_terms_of_14_years_old: 'I am over 14 years old.',
  B010_010_text_terms_of_marketing: 'I would like to receive %{terms} about QUORVEL.',
  B010_010_text_navigation_title: 'Terms & Conditions',
  B010_010_text_guidance_bullet: 'Please check the requirements above.',

  // First profile
  navigationBar_title_register_profile: 'Register my info',
  B020_text_profile_input_description: 'Please enter the following information.',
  example_firstName: 'Jane',
  example_lastName: 'Doe',
  B020_text_profile_from_apple: 'This information is linked to Apple',

  // Forgotten password
  B010_010_text_auth_reset_password_header: 'Reset Password',
  B010_010_text_auth_reset_password_description1:
    "No worries! \nEnter the email address registered with your QUORVEL account and we'll send you a link to reset your password.",
  B010_010_text_auth_reset_password_description2: 'Email sent! \nClick the link in the email to set your new password.',
  B010_010_text_auth_reset_password_description3: '%{args1} is an account linked to your %{args2} account.',
  B010_010_text_auth_reset_password_description4: '%{args1} is an account associated with %{args2}.',
  resetPassword_toast_sendEmail: 'Password reset email sent!',
  resetPassword_toast_failSendEmail: 'Oops! Something went wrong. Please try again later.',
} as const;
