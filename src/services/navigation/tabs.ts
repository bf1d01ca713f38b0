import { t } from '../../i18n';

/** The tabs of the home screen and of an open space; a tab's route is named by its text in the interface language. */
export const globalTabs = [
  'global_navigation_bar_my_space',
  'global_navigation_bar_new_post',
  'global_navigation_bar_notifications',
  'global_navigation_bar_more',
] as const;

export const localTabs = [
  'local_navigation_bar_community',
  'local_navigation_bar_content',
  'local_navigation_bar_survey',
  'local_navigation_bar_analytics',
  'local_navigation_bar_settings',
] as const;

export type GlobalTab = (typeof globalTabs)[number];
export type LocalTab = (typeof localTabs)[number];

export const isGlobalTab = (tab: GlobalTab | LocalTab): tab is GlobalTab => tab.startsWith('global');

export const tabRoute = (tab: GlobalTab | LocalTab): string => t(tab);
