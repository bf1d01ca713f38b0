export const notices = {
  // Welcome back
  G030_dialog_title_welcomeback: 'Welcome back to QUORVEL!',
  G030_dialog_description_welcomeback: 'Account has been reactivated.',

  // Updates of the app
  G020_010_title_update: 'QUORVEL is updated! ',
  G020_010_text_force_update_android_1:
    'Update now to check out our new and exciting features! If you have any issues, please click ',
  G020_010_text_force_update_android_2: 'here.',
  G020_010_text_force_update_android_3: '',
  G020_010_text_force_update: 'New and amazing features have been updated.',
  G020_010_text_optional_update_android_1:
    'Update now to check out our new and exciting features! If you have any issues, please click ',
  G020_010_text_optional_update_android_2: 'here.',
  G020_010_text_optional_update_android_3: '',
  G020_010_text_optional_update: 'New and amazing features have been updated. Do you want to install it now?',

  // Maintenance and shutdown
  Z990_shutDown_text_period: '%{month} %{date}. %{start}-%{end} (KST)',
  B990_010_modal_title: 'System Maintenance Notice ',
  B990_010_modal_description_1:
    'System is currently undergoing maintenance. We appreciate your patience and apologize for any inconveniences this may cause.\r\n',
  B990_010_modal_description_2: 'Call',

  // Start of a live session
  F010_alert_send_notification_title: 'Notify Participants?',
  F010_alert_send_notification_content:
    "You've entered the session before its scheduled start time. Would you like to notify participants now or at the scheduled start time?",
  F010_alert_send_notification_cancel: 'Now',
  F010_alert_send_notification_confirm: 'As Scheduled',
} as const;
