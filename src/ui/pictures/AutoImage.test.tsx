/*
 * Checks that a remote picture of unstated size gets its height from the measured one: 400 by 100
 * at a width of 200 gives 50.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { AutoImage } from './AutoImage';

test('a picture is measured by the library that draws it', async () => {
  const release = jest.fn();
  jest.spyOn(Image, 'loadAsync').mockResolvedValue({ width: 400, height: 100, release } as never);
  render(<AutoImage testID="picture" source={{ uri: 'https://any.test/a.svg' }} width={200} />);
  await waitFor(() => expect(screen.getByTestId('picture')).toHaveStyle({ height: 50 }));
  expect(release).toHaveBeenCalled();
});
