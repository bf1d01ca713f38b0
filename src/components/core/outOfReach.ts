/** For what is hidden or lies under something else: no screen reader gets there, nor, in a browser, the Tab key. */
export const outOfReach = (isOut: boolean) => ({ 'aria-hidden': isOut, inert: isOut });
