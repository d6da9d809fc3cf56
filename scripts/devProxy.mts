import { createServer, type IncomingMessage, request } from 'node:http';
import { connect } from 'node:net';

/**
 * The bundler takes "?platform=ios" in an address for a phone that asks for its bundle. To the app it
 * means an iPhone in the browser, so pages are asked for without it.
 */
function addressFor({ url = '/', headers }: IncomingMessage): string {
  if (!headers.accept?.includes('text/html')) return url;
  const { pathname, searchParams } = new URL(url, 'http://localhost');
  searchParams.delete('platform');
  return `${pathname}?${searchParams}`;
}

/** Stands between the browser and the bundler, its reload socket included. */
export function startDevProxy(port: number, bundlerPort: number): void {
  const server = createServer((asked, response) => {
    const { method, headers } = asked;
    const passed = request(
      { port: bundlerPort, path: addressFor(asked), method, headers },
      (answer) => {
        response.writeHead(answer.statusCode ?? 502, answer.headers);
        answer.pipe(response);
      },
    );
    passed.on('error', () => response.writeHead(502).end());
    asked.pipe(passed);
  });
  server.on('upgrade', ({ url, rawHeaders }, socket, head) => {
    const bundler = connect({ port: bundlerPort }, () => {
      const lines = rawHeaders.flatMap((name, index) =>
        index % 2 === 0 ? [`${name}: ${rawHeaders[index + 1]}`] : [],
      );
      bundler.write(`GET ${url} HTTP/1.1\r\n${lines.join('\r\n')}\r\n\r\n`);
      bundler.write(head);
      socket.pipe(bundler).pipe(socket);
    });
    bundler.on('error', () => socket.destroy());
    socket.on('error', () => bundler.destroy());
  });
  server.listen(port);
}
