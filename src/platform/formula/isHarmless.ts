/** The time that a formula takes grows with its length, and with some commands doubles at each level in one another. */
const [LONGEST, DEEPEST] = [600, 8];

/** Would stay known to every later formula. */
const definition =
  /\\(def|let|newcommand|renewcommand|newenvironment|renewenvironment|DeclareMathOperator|definecolor)\b/;

function depthOf(tex: string) {
  let [depth, deepest] = [0, 0];
  for (const letter of tex) {
    if (letter === '{') deepest = Math.max(deepest, ++depth);
    else if (letter === '}') depth--;
  }
  return deepest;
}

/** Whether a formula that anybody may have written can be set without holding up the app or changing other formulas. */
export const isHarmless = (tex: string) => tex.length <= LONGEST && !definition.test(tex) && depthOf(tex) <= DEEPEST;
