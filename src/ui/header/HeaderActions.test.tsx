import { fireEvent, render, screen } from '@testing-library/react-native';
import { sendAnylysisData } from '#/api/analytics';
import { createStores } from '#/app/createStores';
import { stores } from '#/core/state/stores';
import { HeaderActions, type HeaderActionsProps } from './HeaderActions';

jest.mock('#/api/analytics', () => ({
  ...jest.requireActual('#/api/analytics'),
  sendAnylysisData: jest.fn(),
}));

const shareOption = { shareTitle: '院校' };
const pageInfo = { page: 7 };
const onPressShare = jest.fn();

test.each<[string, HeaderActionsProps, object]>([
  ['the sheet', { shareOption, pageInfo }, { records: [103], sheet: 1, log: 1 }],
  ['a card', { shareOption, onlyWxProgram: true }, { records: [], card: 1, log: 1 }],
  [
    'nothing but records on a web page',
    { shareOption, pageInfo, isWebView: true, showWxIcon: true },
    { records: [332], log: 1 },
  ],
  ["the screen's own action", { shareOption, pageInfo, onPressShare }, { records: [], own: 1 }],
])('the share button leads to %s', (_, props, expected) => {
  jest.clearAllMocks();
  createStores();
  const [sheet, card] = [jest.fn(), jest.fn()];
  stores.appStore = Object.create(stores.appStore, {
    showShareMenu: { value: sheet },
    share: { value: card },
  });
  const addLog = jest.fn();
  render(<HeaderActions {...props} isDark addLog={addLog} />);
  fireEvent.press(screen.getByRole('button', { name: '分享' }));

  expect({
    records: jest.mocked(sendAnylysisData).mock.calls.map(([{ button_id }]) => button_id),
    sheet: sheet.mock.calls.length,
    card: card.mock.calls.length,
    log: addLog.mock.calls.length,
    own: onPressShare.mock.calls.length,
  }).toEqual({ sheet: 0, card: 0, log: 0, own: 0, ...expected });
});
