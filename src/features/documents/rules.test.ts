import { toast } from '#/core/toast/toast';
import { RootNavigation } from '#/navigation/RootNavigation';
import { offerOf } from './detail/offerOf';
import { openEntry } from './exchange/openEntry';
import { typeLabel } from './list/typeLabel';
import { pdfSource } from './pdf/pdfSource';

test.each([
  [null, 1, 'login 您尚未登录，请先登录 您尚未登录，请先登录 立即登录'],
  [20, '0', 'exchange 20积分，立即兑换 余额：20积分 立即兑换'],
  ['100', 0, 'exchange 20积分，立即兑换 余额：100积分 立即兑换'],
  [5, null, 'earn 余额不足，获取更多积分 余额不足，还差15积分 获取积分'],
  [undefined, 0, 'exchange 20积分，立即兑换  立即兑换'],
  [5, 1, ''],
])('a balance of %j, is_buy %j', (balance, is_buy, texts) => {
  const offer = offerOf({ id: 1, points: '20', extra: { is_buy } }, balance);
  expect(Object.values(offer ?? {}).join(' ')).toBe(texts);
});

test('the type tab names what is chosen', () => {
  const types = [
    { id: 1, name: '申请指南' },
    { id: 12, name: '签证与行前' },
  ];
  const labels = [undefined, '', '1', '12', '1,12', '9'].map((ids) => typeLabel(types, ids));
  expect(labels).toEqual(['', '全部', '申请指南', '签证与...', '文档分类(2)', '']);
});

test.each([
  ['0', '10', true],
  [1, 10, false],
  [0, 20, false],
])('a record with is_deleted %j and status %j opens: %s', (is_deleted, doc_status, opens) => {
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockClear();
  const info = jest.spyOn(toast, 'info').mockClear();
  openEntry({ id: 1, is_deleted, doc_status });
  expect([navigate.mock.calls.length, info.mock.calls.length]).toEqual(opens ? [1, 0] : [0, 1]);
});

test('only a web address gets into the PDF page, and only as a text', () => {
  expect(['javascript:alert(1)', 'file:///a.pdf', undefined].map(pdfSource)).toEqual([
    null,
    null,
    null,
  ]);
  const hostile = pdfSource('https://a.test/"</script><script>alert(1)//');
  expect(hostile?.html.match(/<\/?script/g)).toEqual(['<script', '</script']);
  expect(pdfSource('https://a.test/资料（2023） %41.pdf')).toEqual({
    baseUrl: 'https://a.test',
    html: expect.stringContaining(
      '"https://a.test/%E8%B5%84%E6%96%99%EF%BC%882023%EF%BC%89 %41.pdf"',
    ),
  });
});
