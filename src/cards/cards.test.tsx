/*
 * Renders cards with real stores and checks what a tap does: which callback runs, what is posted
 * and which address opens. The network and the navigation are mocked, so the calls to `post` and
 * `newRouteTo` are the evidence. Before each test the calls are forgotten and `createStores` runs;
 * tests that need a user then set `info` themselves.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { stores } from '#/core/state/stores';
import { newRouteTo } from '#/navigation/newRouteTo';
import { OverlayHost } from '#/ui/layers/OverlayHost';
import { CardAdviser } from './advisers/CardAdviser';
import { NewCardCase } from './cases/NewCardCase';
import { NewCardReport } from './reports/NewCardReport';
import { UnivItemV2 } from './schools/UnivItemV2';

// The cards are rendered without a navigator, so the focus hooks get fixed answers while the rest
// of the module stays real.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: () => ({ isFocused: () => true }),
}));
jest.mock('#/navigation/newRouteTo');
// Answers every request with success and no data, so code that awaits a reply runs on.
jest.mock('#/api/client/post', () => ({
  post: jest.fn(async () => ({ code: 0, message: '', data: {} })),
}));

const offer = {
  id_news: 7,
  title_news: '香港大学录取到手',
  adviser: { id: 2, name: '陆景行', help_count: 6 },
  univ_name: '香港大学',
};

beforeEach(() => {
  // Forgets the calls but keeps the implementations, so `post` still answers in the next test.
  jest.clearAllMocks();
  createStores();
  Object.assign(stores.appStore, { isAgreement: true, androidid: 'a1' });
});

test('the consultant of a case takes taps of its own', () => {
  const actions = { addLog: jest.fn(), goAdviser: jest.fn(), gotoClue: jest.fn() };
  render(<NewCardCase data={offer} {...actions} />);

  fireEvent.press(screen.getByText('我已帮6位同学拿到香港大学offer'));
  expect(actions.goAdviser).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText('微信沟通'));
  expect(actions.gotoClue).toHaveBeenCalledTimes(1);
  // Still one call: the press on the contact button reached neither the consultant's own handler
  // nor, as the next line shows, the card around both.
  expect(actions.goAdviser).toHaveBeenCalledTimes(1);
  expect(newRouteTo).not.toHaveBeenCalled();

  fireEvent.press(screen.getByText(offer.title_news));
  expect(actions.addLog).toHaveBeenCalledTimes(1);
  // The address joins `id_news`, 7, with the id of the consultant, 2.
  expect(newRouteTo).toHaveBeenCalledWith('case?id=7&adviser_id=2');
});

// Only an explicit 0 in `flag_noneed` admits a signed-in user; a missing flag hides the
// consultant. A guest, with no info at all, sees them.
test.each([
  ['a guest', null, true],
  ['a student who may be consulted', { flag_noneed: 0 }, true],
  ['a student who may not', { flag_noneed: 1 }, false],
  ['a student of whom nothing is said', {}, false],
])('%s sees the consultant of a case: %#', (_reader, flags, isShown) => {
  runInAction(() => {
    // `&&` passes the guest's null through, while an empty object is truthy and becomes a
    // signed-in user without the flag.
    stores.userStore.info = flags && { id_guest: 1, token: 't', ...flags };
  });
  render(<NewCardCase data={offer} />);
  expect(screen.queryByText('微信沟通') !== null).toBe(isShown);
});

test('what the server leaves empty is not shown', () => {
  const school = { id: 1, univ_name: '香港大学', univ_tag: null, country_name: null, city: null };
  render(
    <>
      <UnivItemV2 data={school} onPress={jest.fn()} />
      <NewCardCase
        data={{ ...offer, adviser: { ...offer.adviser, desc: null }, univ_name: null }}
      />
    </>,
  );
  // Without a school's name the sentence closes up around the gap instead of printing `null`.
  screen.getByText('我已帮6位同学拿到offer');
  expect(screen.queryByText(/null/)).toBeNull();
});

test('a consultant is contacted by the button and visited by the card', async () => {
  runInAction(() => {
    stores.userStore.info = { id_guest: 1, token: 't' };
  });
  render(<CardAdviser data={{ id: 2, name: '陆景行' }} t2="1020" />);

  // `getByRole` fails on more than one match, so this also checks that the card itself, whose role
  // is `none`, doesn't count as a button.
  fireEvent.press(screen.getByRole('button'));
  // Lets the promises that the press started settle inside `act`, before the calls are read.
  await act(() => new Promise(setImmediate));
  // The lengths of the arrays must match too, so this is the only request: without `pageData` the
  // tap itself isn't recorded.
  expect(jest.mocked(post).mock.calls).toMatchObject([
    [expect.stringContaining('getAdviserCustomAcquisition'), { adviser_id: 2, t: '1020' }],
  ]);
  expect(newRouteTo).not.toHaveBeenCalled();

  fireEvent.press(screen.getByText('陆景行'));
  expect(newRouteTo).toHaveBeenCalledWith('adviser?id=2&t=');
});

test('another type of programme shows its own report, and records and opens that', async () => {
  // Makes whatever is drawn at random the same in each run; the checks below count on the report
  // of 1,200 showing first.
  jest.spyOn(Math, 'random').mockReturnValue(0);
  // The type's id is ten times the report's, so type 20 belongs to report 2, and type 30 to none.
  const report = (id: number, cname_clss: string, sample_count: number) => ({
    report_id: id,
    title: '香港大学',
    cname_clss,
    applymajortypedetailid: id * 10,
    sample_count,
    url: `reportdetail?id=${id}`,
  });
  const addLog = jest.fn();
  const types = [
    { id: 20, name: '计算机' },
    { id: 30, name: '没有报告' },
  ];
  // `OverlayHost` is rendered along with the card because the list of types opens outside it.
  render(
    <>
      <NewCardReport
        data={[report(1, '商科', 1_200), report(2, '工科', 86)]}
        filter={[{ name: '工科类', child: types }]}
        addLog={addLog}
        pageData={{ pageId: 5, f_related_id: 3 }}
      />
      <OverlayHost />
    </>,
  );
  screen.getByText('1,200');

  fireEvent.press(screen.getByText('商科'));
  fireEvent.press(await screen.findByText('没有报告'));
  // Choosing a type without a report leaves the first one in place and logs nothing.
  screen.getByText('1,200');
  expect(addLog).not.toHaveBeenCalled();

  fireEvent.press(screen.getByText('商科'));
  fireEvent.press(await screen.findByText('计算机'));
  // The log names the report that the choice led to, 2, not the one shown before or the type's id,
  // 20.
  expect(addLog).toHaveBeenCalledWith({ button_id: 299, related_id: 2 });
  screen.getByText('工科');

  fireEvent.press(screen.getByText('86'));
  await new Promise(setImmediate);
  // The defaults turn a missing call into undefined fields, so the check below fails with a
  // readable message instead of an error from the destructuring.
  const [[, fields] = []] = jest.mocked(post).mock.calls;
  expect(fields).toMatchObject({ page: 5, f_related_id: 3, button_id: 206, related_id: 2 });
  expect(newRouteTo).toHaveBeenCalledWith('reportdetail?id=2');
});
