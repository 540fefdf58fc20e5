import { fireEvent, render, screen } from '@testing-library/react-native';
import { spy } from 'mobx';
import type { QuoteMaterialRow } from '~/services/Inquiry/enquirySheet';
import { openModule } from '~/test/openModule';
import { ENQUIRY_HINT, setItem } from '~/utils/storage';
import { QuoteSelection } from './QuoteSelection';
import { QuoteTable } from './QuoteTable';
import { SelectAllButton } from './SelectAllButton';

const row = (key: string, prices: (number | null)[], appointed?: number): QuoteMaterialRow => ({
  supplierMaterial: key,
  name: key,
  isAppoint: appointed === undefined ? 0 : '1',
  quoteList: prices.map((quotePrice, at) => ({
    supplierMaterial: key,
    quotePrice,
    isAppoint: at === appointed ? 1 : 0,
  })),
});
const suppliersOf = (count: number) =>
  Array.from({ length: count }, (_, at) => ({ id: `q${at}`, supplierName: `s${at}` }));

// The first supplier has no price for "gap"; "bought" has gone to the second.
const rows = [row('a', [1, 2]), row('b', [3, 4]), row('gap', [null, 5]), row('bought', [6, 7], 1)];

/** A step is a column for "全选", or a row and a column for a tap. */
test.each<['oneSupplier' | 'perMaterial', (number | [number, number])[], string]>([
  ['oneSupplier', [0], 'a0 b0'],
  ['oneSupplier', [0, 0], ''],
  ['oneSupplier', [0, 1], 'a1 b1 gap1'],
  ['oneSupplier', [[0, 0], 0], 'a0 b0'],
  ['oneSupplier', [0, [0, 0]], 'b0'],
  ['oneSupplier', [0, [2, 1]], 'gap1'],
  ['oneSupplier', [1, [2, 0], [3, 0]], 'a1 b1 gap1'],
  ['perMaterial', [0, [2, 1]], 'a0 b0 gap1'],
  ['perMaterial', [0, [0, 1]], 'a1 b0'],
  ['perMaterial', [[0, 1], 0], 'a0 b0'],
  ['perMaterial', [1, 1], ''],
])('%s: %j ticks "%s"', (rule, steps, ticked) => {
  const quotes = new QuoteSelection(rows, suppliersOf(2), rule);
  for (const step of steps) {
    if (Array.isArray(step)) quotes.singleSelectTable(...step);
    else quotes.allSelectTable(step);
  }
  const linesWith = (flag: 'isSelect' | 'isAppoint') =>
    quotes
      .toItemList()
      .flatMap(({ name, quoteList }) => quoteList?.flatMap((line, at) => (line?.[flag] ? `${name}${at}` : [])))
      .join(' ');
  expect(linesWith('isSelect')).toBe(ticked);
  expect(linesWith('isAppoint')).toBe(`${rule === 'perMaterial' ? ticked : ''} bought1`.trim());
});

test('"全选" leaves a material whose price is in approval with its supplier', () => {
  const fixed = { ...row('fixed', [1, 2], 1), isAppoint: 0, status: 1 };
  const quotes = new QuoteSelection([row('a', [1, 2]), fixed], suppliersOf(2), 'perMaterial');
  quotes.allSelectTable(0);
  expect(quotes.toItemList().map(({ quoteList }) => quoteList?.map((line) => line?.isAppoint))).toEqual([
    [1, 0],
    [0, 1],
  ]);
  expect(quotes.isFull(0)).toBe(true);
});

test('a supplier shows how much it covers, a tax rate of 0, and none without an invoice', () => {
  const invoices = [
    { invoiceType: 1, invoiceTaxRate: 0 },
    { invoiceType: 0, invoiceTaxRate: 13 },
  ];
  const suppliers = suppliersOf(2).map((supplier, at) => ({ ...supplier, ...invoices[at] }));
  render(<QuoteTable quotes={new QuoteSelection(rows, suppliers)} hasSummary emptyTitle="" />);
  for (const text of ['报价3/4种', '报价4/4种', '0%', '无发票']) expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByText('13%')).toBeNull();
});

describe('among 100 materials and 10 suppliers', () => {
  const prices = Array.from({ length: 10 }, (_, at) => 10 + at);
  const many = Array.from({ length: 100 }, (_, at) => row(`m${at}`, prices));
  const renderAction = () => <SelectAllButton value="改价" />;

  const open = (rule: 'oneSupplier' | 'perMaterial') => {
    const quotes = new QuoteSelection(many, suppliersOf(10), rule);
    render(<QuoteTable quotes={quotes} hasSummary renderAction={renderAction} emptyTitle="" />);
  };

  /** Which components a tap draws again, and how many of each. */
  function tick(label: string | RegExp) {
    const [cell] = screen.getAllByLabelText(label);
    const drawn: Record<string, number> = {};
    const stop = spy((event) => {
      const name = event.type === 'reaction' && /^observer(\w+)/.exec(event.name)?.[1];
      if (name) drawn[name] = (drawn[name] ?? 0) + 1;
    });
    fireEvent.press(cell);
    stop();
    return drawn;
  }

  test('on the results screen a further tick draws its cell and the footer, and nothing else', async () => {
    await setItem(ENQUIRY_HINT, true);
    await openModule('EnquiryCompare', { orderId: 'enquiry5' });
    await screen.findByText('(100个)');
    tick(/^盘螺 杭州恒固/);
    expect(tick(/^细石混凝土 杭州恒固/)).toEqual({ QuoteCell: 1, CompareFooter: 1 });
    expect(screen.getByText('生成采购单(2)')).toBeTruthy();
  });

  test('a tick draws its cell, and the frame and heading of a column only as they change', () => {
    open('oneSupplier');
    const first = tick('m0 s2 12');
    const ColumnFrame = screen.getAllByTestId('column-frame').length;
    expect(ColumnFrame).toBeLessThan(20);
    expect(first).toEqual({ QuoteCell: 1, Heading: 1, ColumnFrame });
    expect(tick('m1 s2 12')).toEqual({ QuoteCell: 1 });
    expect(tick('m1 s3 13')).toEqual({ QuoteCell: 3, Heading: 2, ColumnFrame: 2 * ColumnFrame });
  });

  test('choosing a supplier for a material draws its cells, its name and the headings that change', () => {
    open('perMaterial');
    expect(tick('m0 s2 12')).toEqual({ QuoteCell: 1, NameCell: 1, Heading: 1 });
    expect(tick('m1 s2 12')).toEqual({ QuoteCell: 1, NameCell: 1 });
    expect(tick('m1 s3 13')).toEqual({ QuoteCell: 2, Heading: 1 });
  });
});
