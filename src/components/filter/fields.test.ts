import { type FieldItem, type FilterValues, getSearchValue, getShowValue } from './fields';

const field = (rest: Partial<FieldItem>): FieldItem => ({ key: 'k', label: '标签', ...rest });
const supplier = { supplierId: 12, supplierName: '恒固钢材' };
const status = { id: 3, code: 'done', name: '已完成', text: '完成' };

test.each<[string, Partial<FieldItem>, unknown, string]>([
  ['nothing chosen', { comType: 'list' }, undefined, '标签'],
  ['an empty text', { comType: 'input' }, '', '标签'],
  ['a range with only an end', { comType: 'date' }, [undefined, '2024-05-31'], '/2024-05-31'],
  ['a range that begins at 0', { comType: 'number' }, [0, 500], '0-500'],
  ['a supplier', { comType: 'supplier' }, supplier, '恒固钢材'],
  ['a record', { comType: 'list' }, status, '已完成'],
  ['a record by another property', { comType: 'asyncList', labelKey: 'text' }, status, '完成'],
  ["the screen's own text", { comType: 'auto', dealShowValue: (value) => `共${value.length}项` }, [1, 2], '共2项'],
  ['a record without a name', { comType: 'organization' }, { userId: 'u1' }, '标签'],
  ['what cannot be drawn as text', { comType: 'auto' }, { id: 1 }, '标签'],
])('a cell shows %s', (_, rest, value, text) => {
  expect(getShowValue(field(rest), value)).toBe(text);
});

const keys = ['startDate', 'endDate'] as const;

test.each<[string, Partial<FieldItem>, unknown, Record<string, unknown>]>([
  ['a supplier by its id', { comType: 'supplier' }, supplier, { k: 12 }],
  ['a record by its id', { comType: 'list' }, status, { k: 3 }],
  ['a record by another property', { comType: 'list', rowKey: 'code' }, status, { k: 'done' }],
  ['a record by a function', { comType: 'list', rowKey: (one) => one.id + 1 }, status, { k: 4 }],
  ['a range under its two names', { comType: 'date', keys }, ['a', 'b'], { startDate: 'a', endDate: 'b' }],
  ['a range as a record', { keys, hasKey: true }, ['a', 'b'], { k: { startDate: 'a', endDate: 'b' } }],
  ['what the screen makes of it', { comType: 'list', dealValue: (one) => one?.text }, status, { k: '完成' }],
  ['a cleared record without a value', { comType: 'list', rowKey: (one) => one.id }, undefined, { k: undefined }],
  ['a cleared range without values', { keys }, undefined, { startDate: undefined, endDate: undefined }],
])('the service is asked for %s', (_, rest, value, parameters) => {
  expect(getSearchValue({ k: value }, [field(rest)])).toStrictEqual(parameters);
});

test('a value without a field is sent as it is, and of two fields with the same names the later value counts', () => {
  const values: FilterValues = { stage: 2, second: ['c', 'd'], first: ['a', 'b'] };
  const fields = ['first', 'second'].map((key) => field({ key, keys }));
  expect(getSearchValue(values, fields)).toEqual({ stage: 2, startDate: 'a', endDate: 'b' });
});
