import { createServer } from 'node:net';

/** Some systems let a program take a port on one of these while another has it on the next. */
const HOSTS = ['::', '0.0.0.0', '::1', '127.0.0.1'];
/** What a computer without IPv6 says. */
const NO_SUCH_HOST = ['EADDRNOTAVAIL', 'EAFNOSUPPORT'];

/** The system's code for why the port can't be had. */
const refusal = (port: number, host: string) =>
  new Promise<string>((answer) => {
    const server = createServer();
    server.on('error', ({ code = '' }: NodeJS.ErrnoException) =>
      answer(NO_SUCH_HOST.includes(code) ? '' : code),
    );
    server.listen(port, host, () => server.close(() => answer('')));
  });

/** Ends the command in one sentence if one of its ports can't be had. */
export async function needPorts(ports: number[]): Promise<void> {
  for (const port of ports) {
    for (const host of HOSTS) {
      const code = await refusal(port, host);
      if (!code) continue;
      console.error(
        code === 'EACCES'
          ? `Windows has reserved port ${port}: restart it, or run "net stop winnat" as an administrator.`
          : `Port ${port} is taken: first end the running "npm start", or whatever has it.`,
      );
      process.exit(1);
    }
  }
}
