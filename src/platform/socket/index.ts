import { io, type Socket } from 'socket.io-client';

type Events = Record<string, (data: never) => void>;

const PAUSE_MS = 2000;

/**
 * A line on which the service speaks up by itself, typed by what is heard and what is said on it. After a drop it comes
 * back on its own, until it is closed; each time it asks anew how it is to present itself, as what it says then may live
 * shorter than the line.
 */
export function openSocket<Heard extends Events, Said extends Events>(
  address: string,
  present: () => Promise<Record<string, string>>,
) {
  const socket: Socket<Heard, Said> = io(address, {
    transports: ['websocket'],
    // Screens that follow one another each have a line of their own.
    forceNew: true,
    autoConnect: false,
    reconnection: false,
  });
  let isClosed = false;
  let isOpen = false;
  let timer: ReturnType<typeof setTimeout>;

  const connect = () => {
    present().then((query) => {
      if (isClosed) return;
      socket.io.opts.query = query;
      socket.connect();
      // Closed before it has opened, a line is waited for all the same, unless it is given up.
      socket.io.engine.on('close', () => !isOpen && socket.disconnect());
    }, later);
  };
  const later = () => {
    isOpen = false;
    clearTimeout(timer);
    if (!isClosed) timer = setTimeout(connect, PAUSE_MS);
  };
  socket.io.on('open', () => {
    isOpen = true;
  });
  socket.io.on('close', later);
  socket.io.on('error', later);
  connect();
  return {
    socket,
    close: () => {
      isClosed = true;
      clearTimeout(timer);
      socket.disconnect();
    },
  };
}
