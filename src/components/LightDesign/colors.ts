export const BrandColors = { light: '#ff4438', dark: '#e32633' } as const;

/** Of what stands in a field that is still empty, and of counters. */
export const faint = '#1314174d';
