/** Browsers read out what has the role of an alert. */
export const useSpoken = (_text?: string, _priority?: 'low') => {};

export const timeToRead = (usual: number) => Promise.resolve(usual);

export const useReadFromStart = (_shown: boolean | number, _coming: number, _name?: string) => undefined;
