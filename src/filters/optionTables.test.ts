/*
 * Replaces the request with a mock and expects groups whose `children` came as null to carry an
 * empty list.
 */
import { post } from '#/api/client/post';
import { loadOptionTables } from './optionTables';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

test('a group without members gets the empty list that the panels count on', async () => {
  // Every path gets this same reply, so one row feeds all three tables below.
  jest.mocked(post).mockResolvedValue({ code: 0, message: '', data: [{ id: 1, children: null }] });
  const groups = [{ id: 1, children: [] }];
  expect(await loadOptionTables()).toMatchObject({
    majorList: groups,
    positionPubtypes: groups,
    caseMoreOption: [{ id: 1, child: [] }],
  });
});
