export const GraphDateType = {
  Daily: 'DAILY',
  Weekly: 'WEEKLY',
  Monthly: 'MONTHLY',
} as const;
export type GraphDateType = (typeof GraphDateType)[keyof typeof GraphDateType];

export const GraphChartType = {
  Stacked: 'STACKED',
  Unstacked: 'UNSTACKED',
} as const;
export type GraphChartType = (typeof GraphChartType)[keyof typeof GraphChartType];

export const PdfOrderBy = {
  BY_TIME: 'BY_TIME',
  BY_CATEGORY: 'BY_CATEGORY',
} as const;
export type PdfOrderBy = (typeof PdfOrderBy)[keyof typeof PdfOrderBy];

export const MemberStatisticsOrderByList = [
  'NAME',
  'POST_CHAT_COUNT',
  'INTERACTION_COUNT',
  'NOTICE_RATE',
  'PINNED_READ_RATE',
  'LAST_VISIT_IN_TIME',
  'VISITS',
] as const;
export type MemberStatisticsOrderBy = (typeof MemberStatisticsOrderByList)[number];
