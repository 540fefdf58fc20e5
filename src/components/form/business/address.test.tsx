import { openForm } from '~/test/openForm';
import { act, fireEventAsync, screen } from '~/test/openModule';
import { tap } from '~/test/tap';

const address = {
  provinceCode: '330000',
  provinceName: '浙江省',
  cityCode: '330100',
  cityName: '杭州市',
  areaCode: '330106',
  areaName: '西湖区',
  street: '古墩路 588 号',
};
const inHangzhou = '浙江省/杭州市/西湖区';

const open = (saved?: object | string) =>
  openForm([{ dataKey: 'address', type: 'selectAddress', label: '收货地址' }], { data: { address: saved } });
const write = (street: string) => fireEventAsync.changeText(screen.getByLabelText('街道'), street);

test('street and region change apart, and code can set both', async () => {
  const { form, submit } = await open(address);
  await tap(inHangzhou);
  await tap('余杭区');
  await write('文一西路');
  const changed = { ...address, areaCode: '330110', areaName: '余杭区', street: '文一西路' };
  expect(await submit()).toEqual({ address: changed });

  await act(() => form.setFieldsValue({ address }));
  expect(screen.getByLabelText('街道').props.value).toBe('古墩路 588 号');
  await tap(inHangzhou);
  await tap('余杭区');
  expect(await submit()).toMatchObject({ address: { areaName: '余杭区' } });
});

test('a required address needs its region and its street', async () => {
  const field = { dataKey: 'address', type: 'selectAddress', label: '收货地址', required: true };
  const { form, submit } = await openForm([{ ...field, comConfig: { placeholder: '请填写收货地址' } }]);
  for (const part of [undefined, { street: '文一西路' }, { ...address, street: ' ' }]) {
    await act(() => form.setFieldsValue({ address: part }));
    expect(await submit()).toMatchObject({ message: '请填写收货地址' });
    expect(form.getFieldError('address')).toEqual(['请填写收货地址']);
  }
  await act(() => form.setFieldsValue({ address }));
  expect(await submit()).toEqual({ address });
});

test('another province takes away the city and area that were chosen', async () => {
  const { submit } = await open(address);
  await tap(inHangzhou);
  await tap('浙江省');
  await tap('江苏省');
  expect(screen.queryByText('西湖区')).toBeNull();
  expect(await submit()).toEqual({ address });
  await tap('苏州市');
  await tap('市辖区');
  expect(await screen.findByText('江苏省/苏州市/市辖区')).toBeTruthy();
});

test('in a city without districts the choice ends with the city', async () => {
  const field = { dataKey: 'address', type: 'selectAddress', label: '收货地址', required: true };
  const { submit } = await openForm([field], { data: { address } });
  await tap(inHangzhou);
  await tap('浙江省');
  await tap('广东省');
  await tap('东莞市');
  expect(await screen.findByText('广东省/东莞市')).toBeTruthy();
  expect(screen.queryByText('关闭')).toBeNull();
  expect(JSON.parse(JSON.stringify(await submit())).address).toEqual({
    provinceCode: '440000',
    provinceName: '广东省',
    cityCode: '441900',
    cityName: '东莞市',
    street: address.street,
  });

  // Its city stands to be changed when the choice opens again.
  await tap('广东省/东莞市');
  await tap('广州市');
  await tap('市辖区');
  expect(await screen.findByText('广东省/广州市/市辖区')).toBeTruthy();
});

test('a late answer for another province is left out, and a failed one can be asked for again', async () => {
  const serve = globalThis.fetch;
  const late: (() => void)[] = [];
  const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
    if (String(request[0]).includes('provinceCode=330000')) await new Promise<void>((answer) => late.push(answer));
    if (String(request[0]).includes('provinceCode=320000') && late.length === 1) {
      late.push(() => {});
      throw new Error('断网');
    }
    return serve(...request);
  });
  await open();
  await tap('收货地址');
  await tap('浙江省');
  await tap('浙江省');
  await tap('江苏省');
  await tap('加载失败，点击重试');
  expect(await screen.findByText('苏州市')).toBeTruthy();
  await act(async () => late[0]());
  expect(screen.queryByText('杭州市')).toBeNull();
  expect(screen.getByText('苏州市')).toBeTruthy();
  fetch.mockRestore();
});

test('a saved text shows as it stands', async () => {
  await open('杭州市文三路 90 号');
  expect(await screen.findByText('杭州市文三路 90 号')).toBeTruthy();
});

test('the means of transport is the tag or the text that came last', async () => {
  const { form, submit } = await openForm([
    { dataKey: 'by', type: 'vehicleSelect', label: '交通工具' },
    { dataKey: 'way', type: 'journeySelect', label: '行程' },
  ]);
  await screen.findByText('单程');
  expect(await submit()).toEqual({ by: '飞机', way: '单程' });

  await tap('往返');
  await tap('火车');
  await fireEventAsync.changeText(screen.getByLabelText('交通工具'), '轮船');
  expect(await submit()).toEqual({ by: '轮船', way: '往返' });
  await tap('汽车');
  expect(screen.getByLabelText('交通工具').props.value).toBe('轮船');
  expect(await submit()).toMatchObject({ by: '汽车' });

  await act(() => form.setFieldsValue({ by: '步行', way: '单程' }));
  expect(screen.getByLabelText('交通工具').props.value).toBe('步行');
  expect(screen.getByRole('radio', { name: '单程', checked: true })).toBeTruthy();
});
