/** Waits, and says for what and how long by now as soon as that takes more than two seconds. */
export async function waitFor(what, promise) {
  const { isTTY } = process.stdout;
  const begin = Date.now();
  const show = () => {
    const seconds = Math.round((Date.now() - begin) / 1000);
    if (isTTY) process.stdout.write(`\r${what} … ${seconds} s`);
    else if (seconds % 10 === 2) console.log(`${what} …`);
  };
  const ticker = setInterval(show, 1000);
  try {
    return await promise;
  } finally {
    clearInterval(ticker);
    if (isTTY) process.stdout.write('\r\x1b[K');
  }
}
