import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';

type Request = {
  name: string;
  fields: Fields;
  resolve: (answer: Awaited<ReturnType<typeof post>>) => void;
};

/** For tests that mock `post` and run on fake timers: every request waits until it is answered by hand. */
export function scriptedServer() {
  const all: Request[] = [];
  const open = new Set<Request>();
  jest.mocked(post).mockImplementation(
    (path, fields = {}) =>
      new Promise((resolve) => {
        const request = { name: path.split('/').at(-1) ?? '', fields, resolve };
        all.push(request);
        open.add(request);
      }),
  );

  async function reply(name: string, code: number, data: unknown, place: number) {
    const request = [...open].filter((one) => one.name === name).at(place);
    if (!request) throw new Error(`Nobody has asked for ${name}`);
    open.delete(request);
    request.resolve({ code, message: code ? '服务繁忙' : '', data });
    await jest.advanceTimersByTimeAsync(0);
  }

  // Requests go by the last part of their path; `place` counts those that wait, -1 is the newest.
  return {
    sent: (name: string) => all.filter((one) => one.name === name).map(({ fields }) => fields),
    answer: (name: string, data: unknown = {}, place = 0) => reply(name, 0, data, place),
    refuse: (name: string) => reply(name, 1, null, 0),
  };
}
