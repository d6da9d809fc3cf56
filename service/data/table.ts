/** The rows of a text, one a line, their cells between bars. Cells missing at the end are empty. */
export const table = <Column extends string>(columns: Column[], text: string) =>
  text
    .trim()
    .split('\n')
    .map((line) => {
      const cells = line.split('|').map((cell) => cell.trim());
      const row = columns.map((column, index) => [column, cells[index] ?? '']);
      return Object.fromEntries(row) as Record<Column, string>;
    });
