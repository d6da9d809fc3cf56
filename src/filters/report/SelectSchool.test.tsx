/*
 * Renders SelectSchool with lists that change under it, and with a count source that simply counts
 * the ids it is given.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PanelKindContext } from '../frame/PanelKind';
import type { Changes } from '../types';
import { REPORT } from './reportKind';
import { SelectSchool } from './SelectSchool';

test('ticks wait for a late list, and hold for the schools that a newer one still has', async () => {
  const onClick = jest.fn();
  const count = (_: unknown, { univ_col_ids }: Changes) => String(univ_col_ids).split(',').length;
  const panel = (...ids: number[]) => (
    <PanelKindContext value={{ ...REPORT, countSource: () => count }}>
      <SelectSchool
        ids="1,3"
        list={ids.map((id) => ({ univ_col_id: id, univ_name: `大学${id}` }))}
        query={{}}
        count={9}
        typeName="专业"
        onClick={onClick}
      />
    </PanelKindContext>
  );
  // The list is still empty, yet 1 and 3 must remain ticked until it comes.
  render(panel());
  screen.rerender(panel(1, 2, 3));
  await act(async () => fireEvent.press(screen.getByText('大学2')));
  // The tap made the choice 1, 2 and 3. School 1 is now gone, so two are left, and they are
  // counted anew without a tap.
  screen.rerender(panel(2, 3, 4));
  fireEvent.press(await screen.findByText('查看（2个专业）'));
  expect(onClick).toHaveBeenCalledWith('2,3', '学校(2)');
});
