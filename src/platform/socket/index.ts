import { io, type Socket } from 'socket.io-client';

type Events = Record<string, (data: never) => void>;

/**
 * A line on which the service speaks up by itself, typed by what is heard and what is said on it. After a drop it comes
 * back on its own, until it is closed.
 */
export const openSocket = <Heard extends Events, Said extends Events>(address: string): Socket<Heard, Said> =>
  // Screens that follow one another each have a line of their own, with a token of their own.
  io(address, { transports: ['websocket'], forceNew: true });
