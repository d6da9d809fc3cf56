/*
 * Checks how the install code is read from a mocked module: when requests are shared, and which
 * answers count as no code.
 */
import { getInstallCode, getInstallParams } from './installCode';
import { OpenInstallModule } from './modules';

test('calls at the same time share one request; the next one asks again', async () => {
  const ask = jest
    .spyOn(OpenInstallModule, 'getChannelData')
    .mockResolvedValue({ channelBindData: '{"t":"K7","uid":"5"}' });
  expect(await Promise.all([getInstallCode(), getInstallCode()])).toEqual(['K7', 'K7']);
  expect(ask).toHaveBeenCalledTimes(1);
  // The first request has settled and cleared `pending`, so "K8" proves that "K7" was not kept.
  // This answer is a record, the one above a JSON text.
  ask.mockResolvedValue({ channelBindData: { t: 'K8' } });
  expect(await getInstallCode()).toBe('K8');
});

// The lone "{" makes `JSON.parse` throw, which must end like a missing answer.
test.each([null, {}, { channelBindData: '{' }])('%j holds no code', async (answer) => {
  jest.spyOn(OpenInstallModule, 'getChannelData').mockResolvedValue(answer);
  expect(await getInstallParams()).toEqual({});
  expect(await getInstallCode()).toBe('');
});
