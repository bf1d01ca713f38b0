/** What a screen reader says of controls without a text. */
export const controls = {
  name_back: 'Back',
  name_close: 'Close',
  name_clear_text: 'Clear text',
  name_loading: 'Loading',
  name_more: 'More',
  name_remove: 'Remove %{name}',
  name_search: 'Search',
  name_show_password: 'Show password',
  name_hide_password: 'Hide password',
  name_next: 'Next',
  name_previous: 'Previous',
  name_save_picture: 'Save picture',
  name_picture: 'Picture %{number} of %{count}',
  name_support_chat: 'Support chat',
};
