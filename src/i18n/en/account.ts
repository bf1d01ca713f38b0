export const account = {
  // My page
  ask_quorvel: 'QUORVEL Support',
  body_text_write_introduction: 'Share something about yourself',
  button_text_edit_profile: 'Edit Profile',
  menu_header_title_interaction: 'Interaction from the Community',
  menu_header_title_activity: 'My Community Activity',
  received_curious: 'Curious received',
  received_interested: 'Interested received',
  received_like: 'Likes received',
  received_clap: 'Claps received',
  published_posts: 'Posts',
  published_comments: 'Comments',
  menu_title_contact: 'QUORVEL Support',
  menu_title_guide: 'QUORVEL Guide',
  guide_quorvel: 'How to use QUORVEL',

  // Profile in an organisation
  title_text_arriliated_org: 'Organization Name',
  statusMessage_title: 'About me',
  H010_010_placeHolder_introduction: 'Introduce yourself by sharing your hobbies, skills, interests, or fun facts!',
  dialog_title_edit_profile_img: 'Edit Profile Picture',
  dialog_content_edit_profile_img:
    'You can change your profile picture by uploading a picture or by shuffling through QUORVEL’s avatars.',
  dialog_button_1_edit_profile_img: 'Upload Picture',
  dialog_button_2_edit_profile_img: 'Shuffle Avatar',
  toast_message_complete_edit_profile: 'Profile has been edited.',
  statusMessage_placeholder: 'Write something about yourself.',

  // Settings
  title_bar_account_settings: 'Account Settings',
  menu_title_account_info: 'Account Information',
  button_text_update_latest: 'Latest Version Update',
  button_text_update_using_version: 'Using Latest Version',

  // Which notifications to get
  menu_title_push_notification: 'Notifications',
  menu_subTitle_push_notification: 'Receive various activities on QUORVEL. ',
  push_refused_text: 'Your phone shows no notifications from QUORVEL. Please allow them in its settings.',
  marketing_notification: 'Marketing Information',
  marketing_notification_subtitle: 'News about QUORVEL events, marketing materials, and promos.',

  // Contact and report
  H010_010_text_contact_message: 'Message',
  textinput_placeholder_contact_quorvel: 'What would you like to report?',
  atLeast_10: 'Must contain at least 10 characters.',
  mail_sent_success: 'Your inquiry has been received. QUORVEL expert will be with your shortly!',

  // Account information
  title_bar_account_info: 'Account Information',
  menu_header_title_user_info: 'User Information',
  menu_header_title_connect_sso: 'Connect SSO',
  menu_title_connecting_to_sso: 'Successfully Connected',
  menu_title_not_connected: 'Not Connected',
  menu_header_title_security: 'Security',
  menu_title_change_password: 'Change Password',
  menu_title_delete_account: 'Delete Account',
  title_bar_edit_user_master_info: 'Edit User Information',
  H010_010_dialog_title_change_password: "Password can't be changed",
  H010_010_dialog_content_change_password_sso: " is registered through your Organization. Password can't be changed.",
  H010_010_dialog_content_change_password_social: " is linked to your social media account. Password can't be changed.",
  toast_message_edited_user_information: 'User information has been edited.',
  maintain_saved_account: 'Save account on this device',
  remove_saved_account: 'Remove account from this device',

  // Change the password
  H010_010_text_nudge_change_password: 'For security reasons, please enter your current password.',
  changePassword_error_dismatch: 'Password does not match.',
  accountInfo_toast_resetPassword: 'Your password has been changed.',

  // Delete the account
  H010_070_A090_3_selectItem_1: 'Course ended',
  H010_070_A090_3_selectItem_2: "I'm registering with another account",
  H010_070_A090_3_selectItem_3: 'Not what I expected',
  H010_070_A090_3_selectItem_4: 'Too many bugs and issues',
  H010_070_A090_3_selectItem_5: 'Something else',
  title_bar_delete_account: 'Delete Account',
  button_text_contact_one_on_one: 'Contact',
  infoBox_title_account_delete_institute:
    "You can't delete the account because you are still the owner of the Organization. If you want to delete the account, please contact QUORVEL.",
  infoBox_title_account_delete_space:
    'This account can’t be deleted because you are an Owner of a Organization. If you want to delete the account, please contact QUORVEL.',
  H010_070_A090_1_description_1:
    'All of your personal information (name, email, etc) will be deleted from our database and cannot be recovered.',
  H010_070_A090_1_description_2:
    'All of your posts and comments will still remain in their respective spaces. If you wish to delete or edit any of your posts, comments, or interactions, you must do so before deleting your account.',
  H010_070_A090_1_description_3:
    'After your account is deleted, we will not be able to accept any requests to delete or edit your current posts.',
  H010_070_A090_1_checkBox: 'I want to permanently delete my account.',
  H010_070_A090_3_title: 'Why would you like to delete your QUORVEL account?',
  H010_070_A090_3_input_placeholder: 'Could you let us know what?',
  H010_070_A090_toast_invalid_sso_account:
    'This social account is not associated with your QUORVEL account. Please try again.',
  H010_010_dialog_title_account_deleted: 'Account Deleted',
  H010_010_dialog_content_account_deleted: 'Thank you for using QUORVEL.',

  // Marketing information
  H010_020_text_marketing_description: 'Consent to receiving marketing information',
  H010_020_text_quorvel_agreed_at: 'Agreed On : %{args}',
  H010_020_text_quorvel_disagreed_at: 'Terminated : %{args}',
  H010_020_dialog_marketing_disagree_button: 'Refuse marketing information',
  H010_020_dialog_marketing_receive_title: 'We will send you QUORVEL newsletters!',
  H010_020_dialog_marketing_receive_description:
    "You will receive QUORVEL's marketing information via app notifications or email.",
  H010_020_dialog_marketing_agree_button: 'Consent to marketing information',
  H010_020_dialog_marketing_refuse_title: 'Are you sure you want to refuse?',
  H010_020_dialog_marketing_refuse_description:
    'You will miss out on the opportunity to receive informative and entertaining newsletters, trend reports, webinars, and promotions from QUORVEL. ',
  H010_020_dialog_marketing_continue_agree_button: 'Continue to agree',
} as const;
