/** Waits, and says for what as soon as that takes more than two seconds. `what` may be a function, if it changes. */
export async function waitFor(what, promise) {
  const begin = Date.now();
  const show = () => {
    const seconds = Math.round((Date.now() - begin) / 1000);
    const text = typeof what === 'string' ? what : what();
    if (process.stdout.isTTY) process.stdout.write(`\r\x1b[K${text} … ${seconds} s`);
    else if (seconds % 30 === 2) console.log(`${text} …`);
  };
  const ticker = setInterval(show, 1000);
  try {
    return await promise;
  } finally {
    clearInterval(ticker);
    clearLine();
  }
}

/** Makes room for a line of its own. */
export function clearLine() {
  if (process.stdout.isTTY) process.stdout.write('\r\x1b[K');
}
