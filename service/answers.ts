/** Those fields of a record that leave the service. */
export const pick = <T extends object, K extends keyof T>(record: T, ...keys: K[]): Pick<T, K> =>
  Object.fromEntries(keys.map((key) => [key, record[key]])) as Pick<T, K>;
/** Some answers wrap their payload and tell by `success` what became of the request. */
export const done = <T>(data: T) => ({ success: true, data });
export const failed = <T>(data: T, errCode?: string) => ({ success: false, data, errCode });
