const families = ['Pretendard-Bold', 'Pretendard-SemiBold', 'Pretendard-Regular'];

/** The page declares the fonts and loads them ahead of the script; one that can't be had does not hold the app up. */
export async function fontsReady() {
  await Promise.allSettled(families.map((family) => document.fonts.load(`16px ${family}`, '가')));
}
