import { post } from '#/api/client/post';
import { toast } from '#/core/toast/toast';
import { Directions } from './Directions';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

type Server = { ids?: number[]; refused?: string; slow?: number };

function serve({ ids = [1120, 2, 3], refused, slow }: Server) {
  jest.mocked(post).mockImplementation(async (path, fields) => {
    const id = (fields as { major_direct?: number } | undefined)?.major_direct;
    if (slow && id === slow) await new Promise((resolve) => setTimeout(resolve, 10));
    const data = (id ? [id] : ids).map((one) => ({ id: one }));
    return { code: Number(`${path} ${id}` === refused), message: '繁忙', data } as never;
  });
}

async function opened(server: Server) {
  serve(server);
  const directions = new Directions();
  await directions.open();
  return directions;
}

const seen = ({ marked, shown }: Directions) => [marked, shown.projects[0]?.id];

test.each<[Server, number]>([
  [{ ids: [2, 1120] }, 1120],
  [{ ids: [2, 3] }, 2],
  [{ ids: [2], refused: 'bt/fmajors undefined' }, 1120],
])('with %j the page opens on %i', async (server, id) => {
  expect(seen(await opened(server))).toEqual([id, id]);
});

test.each(['bt/findex', 'bt/fcases'])(
  'a refusal of %s fails the first load, and takes a later one back',
  async (path) => {
    const error = jest.spyOn(toast, 'error');
    const directions = await opened({ refused: `${path} 1120` });
    expect(directions.status).toBe('error');

    serve({ refused: `${path} 2` });
    await directions.open();
    await directions.getCase(2);
    expect([directions.status, ...seen(directions)]).toEqual(['success', 1120, 1120]);
    expect(error).toHaveBeenCalledWith('繁忙');
  },
);

test('the direction tapped last holds, whichever answers last', async () => {
  const directions = await opened({ slow: 2 });
  await Promise.all([directions.getCase(2), directions.getCase(3)]);
  expect(seen(directions)).toEqual([3, 3]);
});
