import { createServer } from 'node:net';

/** Some systems let a program take a port on one of these while another has it on the next. */
const HOSTS = ['::', '0.0.0.0', '::1', '127.0.0.1'];
/** What a computer without IPv6 says. */
const NO_SUCH_HOST = ['EADDRNOTAVAIL', 'EAFNOSUPPORT'];

const isTaken = (port: number, host: string) =>
  new Promise<boolean>((answer) => {
    const server = createServer();
    server.on('error', ({ code = '' }: NodeJS.ErrnoException) =>
      answer(!NO_SUCH_HOST.includes(code)),
    );
    server.listen(port, host, () => server.close(() => answer(false)));
  });

/** Ends the command in one sentence if another program has one of its ports. */
export async function needPorts(ports: number[]): Promise<void> {
  for (const port of ports) {
    for (const host of HOSTS) {
      if (!(await isTaken(port, host))) continue;
      console.error(
        `Port ${port} is taken: first end the running "npm start", or whatever has it.`,
      );
      process.exit(1);
    }
  }
}
