export const viewer = {
  // Content viewer
  F010_060_toast_inactive_read_only: 'Inactive spaces are read-only',
  F010_010_toast_vod_uploading: 'Your video is uploading! \nIt will be available soon',
  F070_010_text_session_is_over: 'This session is over! ',
  F040_010_modal_information_all_blank_title: 'There are no Participants.',
  F040_010_modal_information_all_blank_description:
    'Please check the dashboard after participants have been added to the Space.',
  F050_040_blank_title_incomplete: 'Everyone has completed the content!',
  F050_040_blank_description_incomplete: 'All clear!',
  F050_040_blank_title_complete: 'Nobody has completed the content',
  F050_040_blank_description_complete: 'Click ‘Renotify Incomplete Participants’ to remind the participants.',
  menu_title_ongoing_view: 'In Progress',

  // Comments
  E040_text_new_message: 'New Comment',
  F040_010_toast_can_not_find: "This comment can't be accessed.",
  F040_010_text_deleted_message: 'Deleted Comment.',
  F040_010_text_deleted_by_admin: 'Comment was deleted by the Admin.',
  E040_060_toast_message_copied: 'Comment copied.',
  F040_010_modal_delete_title: 'Delete message',
  F040_010_modal_delete_confirm: 'Delete',
  F040_010_toast_switch_anonymous: 'Admin can’t send \nanonymous comments.',
  comment_too_long: 'This comment is too long.',
  comment_named_text: 'Your comment will be sent under your own name.',
  F040_010_toast_can_not_edit_anonymous: "You can't switch real-name comment to anonymous.",
  F040_010_toast_can_not_edit_real_name: "You can't switch anonymous comment to real-name.",
  F040_010_blank_chat_input: 'Share your thoughts',
  F010_010_modal_unpin_title: 'Unpin ',
  F040_010_modal_unpin_description: 'Would like to unpin this post?',
  F040_010_modal_unpin_cancel: 'Cancel',
  F040_010_modal_unpin_confirm: 'Unpin',

  // Video
  F040_010_video_session_over_title: 'Session has ended! ',
  F040_010_video_toast_restrict_skipping: 'Video Skipping is restricted on your first play.',
  F040_010_video_toast_restrict_playback: 'Admin has restricted the playback speed on the first play.',

  // Head of a content
  F050_040_blank_title_session_over: 'This session is over!',
  F050_040_blank_subTitle_session_over:
    'Conversation don’t have to end just because the session is over. Keep it going in the Community tab!',
  F050_040_blank_button: 'Go to Commuinity',

  // Who has finished
  F040_010_modal_information_progress_in_progress: 'In Progress: %{progress}% complete',
  F050_040_blank_title_search: 'No results found.',
  F050_040_blank_description_search: 'Try using different keywords or adjusting filters.',
  E030_031_text_total_page_count: 'of %{totalPageCount} pages',
  F050_040_button_renotify_incomplete: 'Renotify Incomplete Participants',
  F050_040_toast_warning_renotify: 'Notification was just sent. Please try again later.',
  F050_040_toast_success_renotify: 'Notification has been sent to Incomplete Participants.',
  F040_010_modal_information_watched: '%{progress}% read',
} as const;
