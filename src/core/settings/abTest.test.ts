import { getAbTestByDeviceId } from './abTest';

test.each([
  ['unknown', 'a'],
  ['x7', 'a'],
  ['ab12c', 'b'],
  ['3-0', 'b'],
])('device %s is in group %s', (deviceId, group) => {
  expect(getAbTestByDeviceId(deviceId)).toBe(group);
});
