export const coursework = {
  // Content tab
  F010_040_blank_make_section_title: 'Make your first section!',
  banner_text_coursework_tab: 'All edits are visible in real-time.',
  button_text_content: 'Content',
  menu_header_title_attendance_status: 'Attendance Status',
  menu_header_title_content_type: 'Content type',
  menu_header_title_content_status: 'Status',
  label_text_all_contents: 'All content',
  blank_subTitle_1_coursework_empty_search:
    'No results found :( \nTry using different keywords or adjusting your filters.',
  blank_subTitle_1_coursework_participant: "New content will be added soon! \nDon't forget to come back again. ",
  blank_subTitle_1_coursework_section: 'Make your first section!',
  blank_subTitle_1_coursework_content: 'Make your own content!',
  blank_button_1_coursework_section: 'Add Section',

  // Badges of a content
  F010_010_text_left_days: '%{days} DAYS LEFT',
  F010_010_text_left_hours: '%{hours} HOURS LEFT',
  F010_010_text_left_minutes: '%{minutes} MINUTES LEFT',
  F010_lectureItem_tag_reserved_months: 'STARTS IN %{value} MTH',
  F010_lectureItem_tag_reserved_days: 'STARTS IN %{value} DAYS',
  F010_lectureItem_tag_reserved_hours: 'STARTS IN %{value} HR',
  F010_lectureItem_tag_reserved_minutes: 'STARTS IN %{value} MIN',
  F010_lectureItem_tag_delay: 'DELAYING',
  F010_010_text_less_than_one_minute: 'LESS THAN 1MIN',

  // What content is good for
  titleBra_title_use_content_feature: 'Try using Content! ',
  D050_040_dialog_explain_coursework_free: 'Content is available in Premium spaces.',
  D050_040_dialog_explain_main_1_title: '📌 Content?',
  D050_040_dialog_explain_main_1_description:
    'Content allows you to optimize the learning experience by uploading materials or creating quizzes. Feel free to add various types of content such as live sessions, VODs, and quizzes.',
  D050_040_dialog_explain_main_2_title: '📌 How to use Content!',
  D050_040_dialog_explain_main_2_description:
    "You can provide rich learning experiences through different types of content. We have expanded our platform's functionalities to not only store learning content but also include tool integration, notifications, and analytics features. Please check below to learn more about the benefits of using Content.",
  D050_040_dialog_explain_sub_1_description:
    "Did you have to manually send out Zoom links before every meeting? Was there a need to call each participant who did not join the meeting on time? With QUORVEL, participants can receive notifications before the start of each lecture so that they don't miss out.",
  D050_040_dialog_explain_sub_2_description:
    'Upload video files and check view progress. Use it for a variety of purposes such as attendance check and flipped learning.',
  D050_040_dialog_explain_sub_3_description:
    'If you use external tools to accompany your learning, connect them via uploading links. You can view Google Meets, blogs, and Notion links all in one place!',
  D050_040_dialog_explain_sub_4_description:
    "No matter how satisfactory the content is, participants can lose interest if there is minimal interaction. Check participants' understanding and increase participation through quizzes. Leave quiz scoring up to QUORVEL.",
  D050_040_dialog_explain_sub_5_description:
    'Want to share important materials or announcements with participants? With Note, you can upload attachments and guides relevant to the learning content.',

  // Content card
  body_text_no_deadline_content_item: 'No deadline for the content.',
  F050_040_text_no_dead_line_admin: 'No deadline for the content.',
  F050_040_text_no_dead_line_vod_admin: 'Participants can watch the VOD without a deadline.',
  F050_040_text_not_started_yet: 'Not yet started',
  F040_010_modal_information_completed: 'Completed',
  E030_031_text_video_view_progress_transcoding: 'Your video will appear shortly.',

  // Actions on a content
  menu_title_visible_hidden: 'Set to Public ',
  // Korean in every language.
  menu_title_hide_quiz: '비공개',
  menu_title_move_content_up: 'Move content up',
  menu_title_move_content_down: 'Move content down',
  menu_title_move_section: 'Move Section',
  actionSheet_data_title_copy_content_link: 'Copy Content Link',
  toast_message_error_cannot_edit_participant_content: 'you cannot edit contents uploaded by other participants',
  F010_text_only_desktop: 'Only available on desktop browser.',
  toast_message_complete_reorder_content_section: 'The order of sections and content has been updated.',
  toast_complete_link_copied: 'Link copied',
  toast_message_visible_content: 'Content is now public.',
  toast_message_hidden_content: 'Content is now private.',
  dialog_title_delete_content: 'Delete Content?',
  dialog_content_delete_content: 'Once deleted, this content cannot be restored.',
  toast_message_complete_delete_content: 'Content has been deleted.',
  F010_040_text_select_section: 'Select Section',
  F010_040_toast_section_moved: 'The section location of the content has been changed.',

  // Choose a kind of content
  F010_010_zoom_session_title: 'Zoom Session',
  F010_010_zoom_session_description: 'Set up and launch your Zoom session through QUORVEL.',
  F010_010_url_description: 'You can easily upload your link.',
  F010_010_note_description: 'Get creative! You can share notes, announcements, upload attachments, and many more.',
  F010_010_vod_title: 'VOD',
  F010_010_vod_description: 'Only available on desktop.',
  F010_010_quiz_description: 'Only available on desktop.',
  F010_010_modal_zoom_session_title: 'Zoom Session',
  F010_010_modal_zoom_session_content_1: 'Set up and launch your Zoom session through QUORVEL.',
  F010_010_modal_zoom_session_content_2: 'All Admin and Participants need to install Zoom app.',
  F010_010_modal_zoom_session_content_3: 'Available on desktop and mobile.',
  F010_010_modal_url_content_1: 'You can easily upload your link.',
  F010_010_modal_note_content_1: 'Feel free to write lecture notes and announcements as well as upload attachments.',
  F010_010_modal_vod_title: 'VOD',
  F010_010_modal_vod_content_1: 'Upload a video file.',
  F010_010_modal_vod_content_2: 'Copy and paste a Youtube or Vimeo link to upload a video.',
  F010_010_modal_vod_content_3: 'You can check view progress and remind participants to finish the video.',
  F010_010_modal_quiz_content_1: "Improve participants' learning with auto-grading quizzes.",
  F010_button_add_coursework: 'Add Content',
  title_text_quorvel_lab: 'QUORVEL Lab',
  title_text_quorvel_lab_sub: 'We are preparing new Content types. Prepare to be surprised! ',
  D060_020_020_modal_title: 'Go Live on QUORVEL!',
  D060_020_020_modal_content: 'Connect your Zoom account to start a live session.',
  D060_020_020_modal_cancel: 'Cancel',
  D060_020_020_modal_connect: 'Connect',

  // Content editor
  F030_010_text_add_description: 'Add description here',
  menu_title_editor_view: 'Editor View',
  subTitle_text_set_participation_period: 'Set Participation Period',
  F030_010_text_set_start_end_time: 'Set start time & deadline',
  F030_010_text_add_title: 'Enter title here',
  F030_010_text_write_url: 'Paste a link here',
  F030_010_text_set_notification: 'Content notification',
  F030_010_text_set_notification_sub: 'Send members a notification about the content.',
  F010_alert_title_delete_content: 'Delete Content?',
  F010_alert_description_delete_content: "This content can't be restored once deleted.",
  F010_010_toast_content_deleted: 'Content has been deleted.',
  menu_header_title_content_menu: 'Content Menu',
  F070_010_toast_after_creation: 'After creating the content, you can view the progress.',
  F010_010_toast_content_edited: 'Content has been saved.',
  F010_010_toast_content_added: 'New content has been added.',

  // Times and Zoom settings
  F030_010_text_set_start_time_sub: 'Set the deadline for the content participation period.',
  F030_010_nudge_zoom_settings: "You can't edit the settings once the content is created.",
  F030_010_text_waiting_room_sub: 'Open the waiting room for admitted participants only',
  F030_010_text_mute_entry: 'Mute participants upon entry',
  F030_010_text_do_not_save: "Don't Save",
  F030_010_text_auto_save: 'Automatically upload the recording to Content',
  F030_010_text_auto_save_sub: 'Available only to users with a Zoom Premium account.',
  F030_010_on_boarding_tooltip_title: 'Automatically upload Zoom recording to Content',
  F030_010_on_boarding_tooltip_content:
    "By checking 'Automatically upload Zoom recording to Content,' you can automatically upload the recording to Content once the Zoom session ends!",

  // Sections
  titleBar_title_reorder: 'Reorder',
  titleBar_title_add_section: 'Add section',
  titleBar_title_rename: 'Rename section',
  toast_message_complete_reorder_section: 'The order of sections and content has been updated.',
  blank_subTitle_1_section_modal: 'Make your first section!',
  toast_message_select_section: 'Section has been selected.',
  toast_message_add_new_section: 'New section has been added.',
  toast_message_error_limit_section_title: 'You can write up to 30 characters.',
  toast_message_complete_rename: 'Section has been renamed.',
  dialog_title_delete_section: 'Delete Section?',
  dialog_content_delete_section: 'All content in this section will be deleted. You cannot undo this action.',
  toast_message_complete_delete_section: 'Section has been deleted.',
  section_gone: 'This section has been deleted. Please choose another one.',
  F010_040_text_section_empty: 'This section is empty',
  F010_040_dialog_title_delete_section_others_content: 'There are content made by other people!',
  F010_040_dialog_description_delete_section_others_content:
    "You can't delete sections that contain content made by others. If you want to delete a section, ask the Admin.",
  F010_040_dialog_title_delete_section_hidden_content: 'There are private content made by others.',
  F010_040_dialog_description_delete_section_hidden_content:
    "You can't delete sections that contain private content made by others. If you want to delete a section, ask the Admin.",
} as const;
