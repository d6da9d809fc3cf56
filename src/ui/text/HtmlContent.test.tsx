import { render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { HtmlContent } from './HtmlContent';

test('a picture is measured by the library that reads SVG; one that fails leaves its words', async () => {
  jest.spyOn(Image, 'loadAsync').mockImplementation(async (uri) => {
    if (uri !== 'https://any.test/a.svg') throw new Error('not found');
    return { width: 600, height: 400, release() {} } as never;
  });
  const renderImage = jest.fn(() => null);
  const html = '<img src="https://any.test/a.svg"><img src="https://any.test/b.svg" alt="校园">';
  render(<HtmlContent html={html} width={300} renderImage={renderImage} />);

  await screen.findByText('校园');
  expect(renderImage).toHaveBeenLastCalledWith('https://any.test/a.svg', {
    width: 300,
    height: 200,
  });
});
