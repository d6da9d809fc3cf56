import { queryClient } from '#/core/cache/queryClient';
import { envelopeQuery } from './envelopeQuery';
import { NO_REPLY } from './noReply';

test.each([
  ['refusal', 1, 1],
  ['lost request', NO_REPLY, 4],
])('a %s ends in its message after the right number of tries', async (_case, code, tries) => {
  jest.useFakeTimers();
  const load = jest.fn(async () => ({ code, message: '服务繁忙', data: null }));
  const told = queryClient.fetchQuery(envelopeQuery({ queryKey: [code], load })).catch(String);
  await jest.advanceTimersByTimeAsync(8_000);
  expect(await told).toBe('Error: 服务繁忙');
  expect(load).toHaveBeenCalledTimes(tries);
  jest.useRealTimers();
});
