import { useState } from 'react';

import { createSendOnce } from './sendOnce';

/** For what belongs to the screen that sends it. */
export const useSendOnce = <Result>() => useState(() => createSendOnce<Result>())[0].sendOnce;
