import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { sendAnylysisData } from '#/api/analytics/sendAnylysisData';
import { createStores } from '#/app/createStores';
import { stores } from '#/core/state/stores';
import { WaterFlowCard } from './WaterFlowCard';
import type { WaterfallAd } from './WaterfallAd';

jest.mock('#/api/analytics/sendAnylysisData', () => ({ sendAnylysisData: jest.fn() }));

const ad: WaterfallAd = { obj_type: 'ad', id: 3, img: 'https://content/ad.png', url: 'yasi' };

const opened = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  createStores();
  jest.spyOn(stores.onePassStore, 'login').mockImplementation(opened);
});

test.each([
  ['a school', { obj_type: '1', id: 5 }, { button_id: 203, related_id: 5 }, 'univ?id=5'],
  ['a programme', { obj_type: 2, id: 6 }, { button_id: 204, related_id: 6 }, 'major?id=6'],
  ['a case', { obj_type: '3', id: '7' }, { button_id: 205, related_id: '7' }, 'case?id=7'],
  ['what stands in for a card', { obj_type: '3' }, null, null],
  ['an ad', ad, { button_id: 1 }, 'yasi'],
  ['an ad without a page', { ...ad, url: '' }, { button_id: 1 }, null],
])('a tap on %s', (_card, data, record, route) => {
  render(<WaterFlowCard data={data} columnIndex={0} />);
  const card = screen.getByRole('button', { hidden: true });
  fireEvent.press(card);
  fireEvent.press(card);
  expect(jest.mocked(sendAnylysisData).mock.calls).toMatchObject(
    record ? [[{ type: 1, page: 1, ...record }]] : [],
  );
  expect(opened.mock.calls).toEqual(route ? [[route]] : []);
});

test('an ad takes no room until its picture is there', () => {
  const onAdImageLoad = jest.fn();
  render(<WaterFlowCard data={ad} columnIndex={0} onAdImageLoad={onAdImageLoad} />);
  expect(screen.getByRole('button')).toHaveStyle({ height: 0 });

  const source = { width: 360, height: 480 };
  fireEvent(screen.UNSAFE_getByType(Image), 'load', { source });
  expect(screen.getByRole('button')).toHaveStyle({ aspectRatio: 0.75 });
  expect(onAdImageLoad).toHaveBeenCalledWith(ad);
});

test.each([1, 2, 3])(
  'a card of type %d with nothing but its id still counts its readers',
  (type) => {
    const nothing = { pic_list: null, school_name: null, major_cname_abbr: null, title_text: null };
    const data = { obj_type: type, id: 5, view_count: 860, ...nothing };
    render(<WaterFlowCard data={data} columnIndex={0} show_type={1} />);
    expect(screen.getByText('860')).toBeOnTheScreen();
    expect(screen.queryByText(/null|^0$/)).toBeNull();
    expect(screen.queryByLabelText(/null/)).toBeNull();
  },
);
