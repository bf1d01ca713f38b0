// Serves the exported web app; an address that names no file is one of the app's own.
import fs from 'node:fs';
import http from 'node:http';
import path from 'node:path';

const root = process.argv[2] ?? 'dist-web';
const types = {
  '.js': 'text/javascript',
  '.html': 'text/html',
  '.css': 'text/css',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.woff2': 'font/woff2',
};

http
  .createServer((request, response) => {
    const { pathname } = new URL(request.url, 'http://localhost');
    let file = path.join(root, path.normalize(decodeURIComponent(pathname)));
    if (!fs.existsSync(file) || fs.statSync(file).isDirectory()) file = path.join(root, 'index.html');
    response.writeHead(200, {
      'content-type': types[path.extname(file)] ?? 'application/octet-stream',
      'cache-control': file.includes('_expo') ? 'max-age=31536000, immutable' : 'no-cache',
    });
    fs.createReadStream(file).pipe(response);
  })
  .listen(Number(process.env.PORT), '127.0.0.1');
