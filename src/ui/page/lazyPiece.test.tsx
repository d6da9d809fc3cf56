import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { lazyPiece } from './lazyPiece';

test('code that did not come is asked for again by a tap, and by the next page', async () => {
  const load = jest
    .fn(async () => () => <Text>图表</Text>)
    .mockRejectedValueOnce(new Error('lost'))
    .mockRejectedValueOnce(new Error('lost'));
  const Piece = lazyPiece(load);
  const settle = () => act(async () => {});

  render(<Piece />);
  await settle();
  expect(load).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText('刷新'));
  await settle();
  expect(load).toHaveBeenCalledTimes(2);
  expect(screen.getByText('刷新')).toBeOnTheScreen();

  screen.unmount();
  render(<Piece />);
  await settle();
  expect(screen.getByText('图表')).toBeOnTheScreen();
});
