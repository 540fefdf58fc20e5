import { openForm } from '~/test/openForm';
import { act, fireEventAsync, screen } from '~/test/openModule';

const input = (label: string) => screen.findByLabelText(label);
const type = async (label: string, text: string) => fireEventAsync.changeText(await input(label), text);
const leave = async (label: string) => fireEventAsync(await input(label), 'blur');

const amount = { dataKey: 'amount', type: 'moneyInput', label: '金额', comConfig: { placeholder: '请输入金额' } };

test('a number keeps its last good value while the text is none, and shows that again when it is left', async () => {
  const { submit } = await openForm([amount], { data: { amount: 0 } });
  expect((await input('金额')).props.value).toBe('0');
  expect(screen.getByText('零元整')).toBeTruthy();

  await type('金额', '1.2');
  await type('金额', '1.2.3');
  expect((await input('金额')).props.value).toBe('1.2.3');
  expect(await submit()).toEqual({ amount: 1.2 });
  await leave('金额');
  expect((await input('金额')).props.value).toBe('1.2');

  await type('金额', '');
  await leave('金额');
  expect((await input('金额')).props.value).toBe('');
  expect(screen.queryByText('壹元贰角')).toBeNull();
  expect(await submit()).toEqual({ amount: '' });
});

test('an amount with separators counts, and stays when the input is left', async () => {
  const { submit } = await openForm([amount], { data: { amount: 5 } });
  await type('金额', '1,200.50');
  await leave('金额');
  expect((await input('金额')).props.value).toBe('1,200.50');
  expect(await submit()).toEqual({ amount: 1200.5 });
});

test('a number set by code shows, whatever was typed, and looking at one changes nothing', async () => {
  const { form, submit } = await openForm([amount], { data: { amount: '12.50' } });
  await fireEventAsync(await input('金额'), 'focus');
  await leave('金额');
  expect(await submit()).toEqual({ amount: '12.50' });

  await type('金额', '7.');
  expect((await input('金额')).props.value).toBe('7.');
  await act(() => form.setFieldsValue({ amount: 30 }));
  expect((await input('金额')).props.value).toBe('30');
  expect(screen.getByText('叁拾元整')).toBeTruthy();
});

test('a text area counts what it holds, and says in place of the text what is missing', async () => {
  const { form, submit } = await openForm([
    {
      dataKey: 'remark',
      type: 'textarea',
      label: '备注',
      required: true,
      comConfig: { placeholder: '请输入备注', maxNum: 200 },
    },
  ]);
  expect(await screen.findByText('0/200')).toBeTruthy();
  expect(await submit()).toMatchObject({ message: '请输入备注' });

  await type('备注', '北门进场');
  expect(screen.getByText('4/200')).toBeTruthy();
  await act(() => form.setFieldsValue({ remark: '改走南门' }));
  expect((await input('备注')).props.value).toBe('改走南门');
  expect(await submit()).toEqual({ remark: '改走南门' });
});
