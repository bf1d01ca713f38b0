import type { LocalTab } from '../../services/navigation/tabs';
import type { SpaceSummaryDto } from '../../wire/records/spaces';
import { CoursePlan } from '../../wire/spaces';

type Space = Pick<SpaceSummaryDto, 'plan' | 'isAdmin' | 'isCourseworkActive'>;

/** The tabs of a space: its plan and its coursework setting decide, and who looks at it. */
export function visibleTabs({ plan, isAdmin, isCourseworkActive }: Space): LocalTab[] {
  const isBasic = plan === CoursePlan.Basic;
  const tabs: [LocalTab, boolean][] = [
    ['local_navigation_bar_community', true],
    // In a basic space it leads administrators to an explanation of what they could have.
    ['local_navigation_bar_content', isBasic ? isAdmin : isCourseworkActive],
    ['local_navigation_bar_survey', isBasic || isCourseworkActive],
    ['local_navigation_bar_analytics', !isBasic && isAdmin],
    ['local_navigation_bar_settings', true],
  ];
  return tabs.filter(([, isShown]) => isShown).map(([tab]) => tab);
}
