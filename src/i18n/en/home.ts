export const home = {
  // Spaces of an organisation
  label_text_active_space: 'Active space',
  label_text_inactive_space: 'Inactive space',
  blank_subTitle_1_blank_spaces: "Let's create a Space and start interacting! ",
  blank_buttons_1_blank_spaces: 'Create Space',
  blank_subTitle_1_blank_inactive_spaces: 'There are no inactive spaces',
  blank_subTitle_1_blank_active_spaces: 'There are no active spaces',

  // Invitations to a space
  menu_header_title_invited_new_space: "You've been invited to a new Space!",
  button_text_check_invitation: 'Check Invitation',
  onboarding_title_invitation_org: "You've been invited!",
  onboarding_content_invitation_org: "You've been invited to a new Space! Check out the Space you've been invited to.",
  onboarding_button_1_invitation_org: 'Later',
  onboarding_button_2_invitation_org: 'Check Now',
  navigationBar_title_check_invitation: 'Check Invitation',
  headline_text_invited_participant: "You've been invited \nto a Space as a Participant",
  headline_text_invited_admin: "You've been invited \nto a Space as an Admin",
  button_text_join_space_invited: 'Join Space',
  button_text_decline: 'Decline',
  dialog_title_decline_invitation: 'Decline invitation',
  dialog_content_decline_invitation:
    'If you want to re-enter the space after declining, you must receive another invitation. Are you sure you want to decline?',
  dialog_button_1_decline_invitation: 'Decline',

  // Banner of a live session
  F010_banner_liveSession_title: 'A live session is happening in %{space_name}: “%{content_title}”',

  // No organisation yet
  headline_text_welcome_quorvel: 'Welcome to\nQUORVEL!',
  body_text_make_space_together: 'Shall we create a Space together?',
  button_text_create_space: 'Create Space',
  button_text_join_space: 'Join Space',
  menu_header_title_manage_account: 'Manage Account',
  menu_title_settings: 'Settings',
  menu_title_logout: 'Sign Out',

  // What is new
  dialog_children_title_new_quorvel_40: 'Meet the new\nQUORVEL 4.0!',
  dialog_children_suTitle_new_quorvel_40: "Let's create a learning experience where we can grow together!",
  dialog_button_1_new_quorvel_40: 'Meet Now',
  dialog_button_2_new_quorvel_40: 'Learn More',
  onboarding_title_new_quorvel_40_1: 'Newly improved Organization is here! ',
  onboarding_content_new_quorvel_40_1:
    'Check the Spaces and Organizations you belong to.\nActive and Inactive spaces can be found here.',
  onboarding_title_new_quorvel_40_2: 'New posts in all spaces are collected here.',
  onboarding_title_new_quorvel_40_3: 'Check notifications.',
  onboarding_title_new_quorvel_40_4: 'Set up different profiles for different Organizations.',

  // Organisations and new posts
  menu_header_title_org_manage: 'Manage',
  menu_title_create_premium_org: 'Create Premium Organization',
  menu_title_create_space: 'Create Space',
  menu_title_join_space: 'Join Space',
  button_text_invited_org_list_decline: 'Decline',
  button_text_invited_org_list_check_now: 'Check Now',
  dialog_title_only_web_manage_org: 'Open in Desktop Browser',
  dialog_content_only_web_manage_org: 'Creating and managing Organization is only possible on a desktop browser.',
  blank_subTitle_1_newsfeed: 'There are no new posts.',

  // Notifications
  label_text_all: 'All',
  label_text_priority: 'Priority',
  label_text_activity: 'Activity',
  label_text_updates: 'Updates',
  label_text_all_space: 'All Spaces',
  blank_subTitle_1_notifications: 'There are no new notifications',
  menu_header_title_select_space: 'Select Space',

  // Shortcuts of a space
  toast_message_open_in_desktop: 'Open in Desktop Browser.',
  label_text_add_vavida: 'Add Vavida',
  button_text_view_all: 'View All',
  titleBar_title_shortcut: 'Shortcut',
  label_text_add_vavida_title: 'Vavida',
  menu_description_add_vavida: 'Experience Metaverse education.',
  menu_description_add_vavida_free_space: 'Upgrade to QUORVEL Premium to add Vavida!',
} as const;
