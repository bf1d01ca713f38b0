import { t } from '../../i18n';

/** The tabs of the home screen and of an open space; a tab's route is named by its text in the interface language. */
export const globalTabs = [
  'global_navigation_bar_my_space',
  'global_navigation_bar_new_post',
  'global_navigation_bar_notifications',
  'global_navigation_bar_more',
] as const;

export type GlobalTab = (typeof globalTabs)[number];
export type LocalTab = `local_navigation_bar_${'community' | 'content' | 'survey' | 'analytics' | 'settings'}`;

export const isGlobalTab = (tab: GlobalTab | LocalTab): tab is GlobalTab => tab.startsWith('global');

export const tabRoute = (tab: GlobalTab | LocalTab): string => t(tab);
