export const BrandColor = { red: '#ff4438' } as const;

export const AlertColor = {
  'alert-critical': '#ff4438',
  'alert-major': '#ff9500',
  'alert-minor': '#fcd752',
  'alert-normal': '#34c759',
} as const;

export const SubColor = {
  'sub-magenta': '#ff3d62',
  'sub-green': '#34c759',
  'sub-blue': '#0a84ff',
  'sub-purple': '#bf5af2',
  'sub-peach': '#f29888',
} as const;

const logoColors = [
  ['red', BrandColor.red],
  ['orange', AlertColor['alert-major']],
  ['yellow', AlertColor['alert-minor']],
  ['magenta', SubColor['sub-magenta']],
  ['green', AlertColor['alert-normal']],
  ['blue', SubColor['sub-blue']],
  ['purple', SubColor['sub-purple']],
  ['peach', SubColor['sub-peach']],
] as const;

/** Gradients for the logo of a space without a picture: each colour towards every later one, "red-g-1" the first. */
export const freeInstituteLogoGradient: Readonly<Record<string, readonly [string, string]>> = Object.fromEntries(
  logoColors.flatMap(([name, from], i) =>
    logoColors.slice(i + 1).map(([, to], n) => [`${name}-g-${n + 1}`, [from, to] as const]),
  ),
);

export const freeInstituteLogoGradientKeyList = Object.keys(freeInstituteLogoGradient);
