import type { MaterialTableColumn } from '~/screens/Material/shared/columns';
import { kindsOfWay, stockDirections } from '~/screens/Stock/shared/kinds';
import { sumOf } from '~/utils/amounts';
import { stockFieldsOf } from './documentRules';

const kinds = Object.values(stockDirections).flatMap(kindsOfWay);
const NAMES_AND_MARGINS = 150;

test.each([320, 360, 375, 390, 412, 430])(
  'on a screen %i wide, each stock form ends with a whole column',
  (screenWidth) => {
    const ends = kinds.map((kind) => {
      const fields = stockFieldsOf(kind, { screenWidth, warehouses: [], onSelect: () => {} });
      const columns: MaterialTableColumn[] = fields.find(({ dataKey }) => dataKey === 'itemList')?.comConfig?.columns;
      return columns.map((_, last) =>
        Math.round(NAMES_AND_MARGINS + sumOf(columns.slice(0, last + 1), ({ width = 80 }) => width)),
      );
    });
    expect(ends).toEqual(kinds.map(() => expect.arrayContaining([screenWidth])));
  },
);
