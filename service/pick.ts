/** Those fields of a record that leave the service. */
export const pick = <T extends object, K extends keyof T>(record: T, ...keys: K[]): Pick<T, K> =>
  Object.fromEntries(keys.map((key) => [key, record[key]])) as Pick<T, K>;
