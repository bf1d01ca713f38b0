/** For what a phone may refuse or fail at without anybody missing it. */
export const mayFail = (work: Promise<unknown>): Promise<void> => work.then(() => {}, console.warn);
