/** Nobody else in the network gets in, unless `npm start` has been told to let phones in. */
export const host = process.env.SERVICE_HOST ?? '127.0.0.1';
