import type { FontsReady } from './types';

const families = ['Pretendard-Bold', 'Pretendard-SemiBold', 'Pretendard-Regular'];

/** The page declares the fonts and loads them ahead of the script. */
export const fontsReady: FontsReady = async () => {
  await Promise.allSettled(families.map((family) => document.fonts.load(`16px ${family}`, '가')));
};
