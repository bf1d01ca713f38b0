/**
 * Lets the Tab key go round within what is not `inert`, until what comes back is called. iOS does so by itself, Android by
 * `modules/reach`.
 */
export const holdTabKey = () => () => {};
