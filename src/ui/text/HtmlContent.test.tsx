import { render, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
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

  const row = `<table><tr><td>${html}</td> <td>校园</td></tr></table>`;
  screen.rerender(<HtmlContent html={row} width={308} renderImage={renderImage} />);
  await waitFor(() =>
    expect(renderImage).toHaveBeenLastCalledWith('https://any.test/a.svg', {
      width: 150,
      height: 100,
    }),
  );
});

test('every word of an old editor shows, in its colour, and no table is wider than the phone', () => {
  const html = `<center><font color="red">截止</font></center>
    <p align="right">开学<st1:date>九月</st1:date></p><form><label>学费</label></form>
    <table width="900" align="center" style="width:900px; height:20px"><caption>费用</caption>
    <tr bgcolor="#1f4e79"><td style="min-width:300px;width:50%;color:white">雅思</td></tr></table>`;
  render(<HtmlContent html={html} width={300} />);

  expect(screen.getByText('截止')).toHaveStyle({ color: 'red', textAlign: 'center' });
  expect(screen.getByText('九月')).toHaveStyle({ textAlign: 'right' });
  expect(screen.getByText('学费')).toBeOnTheScreen();
  expect(screen.getByText('费用')).toBeOnTheScreen();
  expect(screen.getByText('雅思')).not.toHaveStyle({ textAlign: 'center' });
  expect(screen.getByTestId('tr')).toHaveStyle({ backgroundColor: '#1f4e79' });
  const sizeOf = (element: string) => {
    const { width, minWidth, height } = StyleSheet.flatten(screen.getByTestId(element).props.style);
    return { width, minWidth, height };
  };
  expect(sizeOf('table')).toEqual({});
  expect(sizeOf('td')).toEqual({ width: '50%' });
});
