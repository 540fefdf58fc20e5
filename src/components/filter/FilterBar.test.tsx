import dayjs from 'dayjs';
import { useState } from 'react';
import { act, fireEventAsync, getRootStore, openAlone, screen } from '~/test/openModule';
import { Text } from '../text/Text';
import { type FieldItem, FilterBar, type FilterBarProps } from './FilterBar';

const onConfirm = jest.fn();
const open = (fields: FieldItem[], rest?: Partial<FilterBarProps>) =>
  openAlone(<FilterBar fields={fields} onConfirm={onConfirm} {...rest} />);
/** The last drawing of a text: the bar stands a second time in its popup. */
const press = async (text: string) => fireEventAsync.press((await screen.findAllByText(text)).at(-1) as never);
const lastParameters = () => onConfirm.mock.lastCall?.[0];
const today = dayjs().format('YYYY-MM-DD');

beforeEach(() => onConfirm.mockClear());

const period: FieldItem = { key: 'period', label: '日期', comType: 'date', keys: ['start', 'end'] };
const name: FieldItem = { key: 'name', label: '名称', comType: 'input', placeholder: '请输入名称' };

test('a supplier is found by its initials, asked for by its id, and lifted again by 全部', async () => {
  await open([{ key: 'supplierId', label: '供应商', comType: 'supplier', supplierType: 4 }]);
  await press('供应商');
  await screen.findByText('宁波东方线缆销售有限公司');
  await fireEventAsync.changeText(screen.getByPlaceholderText('搜索供应商'), 'hzhg');
  expect(screen.queryByText('宁波东方线缆销售有限公司')).toBeNull();
  await press('杭州恒固钢材有限公司');
  expect(lastParameters()).toEqual({ supplierId: 's1' });
  expect(screen.queryByPlaceholderText('搜索供应商')).toBeNull();

  await press('杭州恒固钢材有限公司');
  await press('全部');
  expect(lastParameters()).toStrictEqual({ supplierId: undefined });
  expect(screen.getByText('供应商')).toBeTruthy();
});

test('an empty period begins today; 重置 lifts the filter but still names it', async () => {
  await open([period]);
  await press('日期');
  expect(await screen.findAllByText(today)).toHaveLength(1);
  await press('截止时间');
  await press('确认');
  expect(lastParameters()).toEqual({ start: today, end: today });

  await press(`${today}/${today}`);
  await press('重置');
  expect(lastParameters()).toStrictEqual({ start: undefined, end: undefined });
  expect(screen.getByText('日期')).toBeTruthy();
});

test('a period may have only an end', async () => {
  await open([{ ...period, hasDefault: false }]);
  await press('日期');
  await press('截止时间');
  const lastYear = dayjs().subtract(1, 'year');
  await press(`${lastYear.year()}年`);
  await press('确认');
  const end = lastYear.format('YYYY-MM-DD');
  expect(lastParameters()).toStrictEqual({ start: undefined, end });
  expect(screen.getByText(`/${end}`)).toBeTruthy();
});

test('another cell drops what was not confirmed, and the open cell closes its popup', async () => {
  await open([name, { ...name, key: 'code', label: '编号', placeholder: '请输入编号' }]);
  await press('名称');
  await fireEventAsync.changeText(screen.getByPlaceholderText('请输入名称'), '钢筋');
  await press('编号');
  await fireEventAsync.changeText(screen.getByPlaceholderText('请输入编号'), 'GJ-01');
  await fireEventAsync(screen.getByPlaceholderText('请输入编号'), 'submitEditing');
  expect(lastParameters()).toEqual({ code: 'GJ-01' });

  await press('名称');
  expect(screen.getByPlaceholderText('请输入名称').props.value).toBeFalsy();
  await press('名称');
  expect(screen.queryByPlaceholderText('请输入名称')).toBeNull();
  expect(onConfirm).toHaveBeenCalledTimes(1);
});

test('blanks around a text are not asked for, and can be typed within it', async () => {
  await open([name]);
  await press('名称');
  const input = screen.getByPlaceholderText('请输入名称');
  await fireEventAsync.changeText(input, ' HRB ');
  expect(input.props.value).toBe(' HRB ');
  await fireEventAsync.changeText(input, ' HRB 400 ');
  await press('确认');
  expect(lastParameters()).toEqual({ name: 'HRB 400' });

  await press('HRB 400');
  await fireEventAsync.changeText(screen.getByPlaceholderText('请输入名称'), '  ');
  await press('确认');
  expect(lastParameters()).toEqual({ name: '' });
  expect(screen.getByText('名称')).toBeTruthy();
});

test('values of the screen replace the choices only when they differ from those it gave before', async () => {
  function Screen() {
    const [stage, setStage] = useState('一期');
    const [, redraw] = useState({});
    return (
      <>
        <FilterBar fields={[name]} data={{ name: stage }} onConfirm={onConfirm} />
        <Text onPress={() => redraw({})}>重画</Text>
        <Text onPress={() => setStage('二期')}>换期</Text>
      </>
    );
  }
  await openAlone(<Screen />);
  await press('一期');
  await fireEventAsync.changeText(screen.getByPlaceholderText('请输入名称'), '三期');
  await press('确认');
  await press('重画');
  expect(screen.getByText('三期')).toBeTruthy();
  await press('换期');
  expect(screen.getByText('二期')).toBeTruthy();
  expect(onConfirm).toHaveBeenCalledTimes(1);
});

test('a value that the screen sets later joins what was chosen since, and is told to the screen as it is now', async () => {
  let setDay = (_: string) => {};
  const day: FieldItem = {
    key: 'day',
    label: '选日',
    onPress: (_, set) => {
      setDay = set;
    },
  };
  function Screen() {
    const [stage, setStage] = useState('一期');
    return (
      <>
        <FilterBar fields={[day, name]} onConfirm={(parameters) => onConfirm({ ...parameters, stage })} />
        <Text onPress={() => setStage('二期')}>换期</Text>
      </>
    );
  }
  await openAlone(<Screen />);
  await press('选日');
  await press('换期');
  await press('名称');
  await fireEventAsync.changeText(screen.getByPlaceholderText('请输入名称'), '钢筋');
  await press('确认');
  await act(async () => setDay('2024-05-10'));
  expect(lastParameters()).toEqual({ name: '钢筋', day: '2024-05-10', stage: '二期' });
});

test('an amount keeps its point while it is typed; the greatest follows the least', async () => {
  await open([{ key: 'amount', label: '金额', comType: 'number' }]);
  await press('金额');
  const least = screen.getByLabelText('最低金额(元)');
  const greatest = screen.getByLabelText('最高金额(元)');
  await fireEventAsync.changeText(greatest, '10');
  for (const text of ['1', '12', '12.', '12.5']) {
    await fireEventAsync.changeText(least, text);
    expect(least.props.value).toBe(text);
  }
  await fireEventAsync.changeText(greatest, '2o');
  expect(screen.getByText('金额格式不正确')).toBeTruthy();
  await press('确认');
  expect(lastParameters()).toEqual({ amount: [12.5, 12.5] });
});

test('an emptied greatest amount is none, and days that end before they begin are refused', async () => {
  await open(
    [
      { key: 'amount', label: '金额', comType: 'number' },
      { key: 'days', label: '日期', comType: 'date' },
    ],
    { data: { amount: [5, 500], days: ['2026-03-02', '2026-03-01'] } },
  );
  await press('5-500');
  await fireEventAsync.changeText(screen.getByLabelText('最高金额(元)'), '');
  await press('确认');
  expect(lastParameters().amount).toEqual([5, undefined]);
  await press('2026-03-02/2026-03-01');
  await press('确认');
  expect(await screen.findByText('开始日期不能晚于结束日期')).toBeTruthy();
});

test('an amount of nothing is shown as such', async () => {
  await open([{ key: 'amount', label: '金额', comType: 'number' }], { data: { amount: [0, 500] } });
  await press('0-500');
  expect(screen.getByLabelText('最低金额(元)').props.value).toBe('0');
});

test('people given by the screen are offered without asking the service; machines are those of the current project', async () => {
  const ask = jest.spyOn(globalThis, 'fetch');
  await open([
    { key: 'user', label: '人员', comType: 'organization', userList: [{ userId: 'u9', userName: '孙立' }] },
    { key: 'machine', label: '机械', comType: 'machine' },
  ]);
  ask.mockClear();
  await press('人员');
  await press('孙立');
  expect(lastParameters()).toEqual({ user: 'u9' });
  expect(ask).not.toHaveBeenCalled();

  await press('机械');
  await press('汽车吊 25吨');
  expect(lastParameters()).toEqual({ user: 'u9', machine: '汽车吊 25吨' });
  expect(JSON.parse(ask.mock.calls[0][1]?.body as string).projectId).toBe(getRootStore().projectId);
});

test('options that could not be loaded can be asked for again', async () => {
  const api = jest
    .fn()
    .mockRejectedValueOnce(new Error('网络连接失败'))
    .mockResolvedValue([null, { id: 1, name: '一标段' }]);
  await open([{ key: 'section', label: '标段', comType: 'asyncList', api, params: {} }]);
  await press('标段');
  await press('加载失败，点击重试');
  await press('一标段');
  expect(lastParameters()).toEqual({ section: 1 });
});
