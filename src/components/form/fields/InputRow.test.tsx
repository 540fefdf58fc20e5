import { openForm } from '~/test/openForm';
import { act, fireEventAsync, openAlone, screen } from '~/test/openModule';
import InputRow from './InputRow';

const input = (label: string) => screen.getByLabelText(label);

test('an input is filled, read back, refused while empty and follows values set by code', async () => {
  const { form, submit } = await openForm(
    [{ dataKey: 'name', label: '名称', required: true, comConfig: { placeholder: '请输入名称' } }],
    { data: { name: '钢筋' } },
  );
  expect(input('名称').props.value).toBe('钢筋');

  await fireEventAsync.changeText(input('名称'), '');
  expect(await submit()).toMatchObject({ message: '请输入名称' });

  await act(() => form.setFieldsValue({ name: '水泥' }));
  expect(input('名称').props.value).toBe('水泥');
  expect(await submit()).toEqual({ name: '水泥' });
});

test.each([
  [{ isNum: true }, '12a', '12'],
  [{ isNum: true, isNumDot: true }, '1.2.3', '1.23'],
  [{}, '一号楼', '一号楼'],
])('with %p, %s becomes %s', async (settings, typed, kept) => {
  const onChange = jest.fn();
  await openAlone(<InputRow label="数量" value={0} onChange={onChange} {...settings} />);
  expect(input('数量').props.value).toBe('');
  await fireEventAsync.changeText(input('数量'), typed);
  expect(onChange).toHaveBeenCalledWith(kept);
  expect(input('数量').props.value).toBe(kept);
});

test('a message shows in place of the placeholder, and under a text that would hide it', async () => {
  await openAlone(
    <>
      <InputRow label="电话" placeholder="请输入" errors={['请输入联系电话']} />
      <InputRow label="手机" value="138" errors={['手机号不正确']} />
    </>,
  );
  expect(screen.getByPlaceholderText('请输入联系电话')).toBeTruthy();
  expect(screen.getByText('手机号不正确')).toBeTruthy();
});
