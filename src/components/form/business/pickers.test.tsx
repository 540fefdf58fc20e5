import { openForm } from '~/test/openForm';
import { act, fireEventAsync, getRootStore, openAlone, screen, waitFor, within } from '~/test/openModule';
import { tap } from '~/test/tap';
import FormPersonField from './FormPersonField';
import SelectProjectRow from './SelectProjectRow';

test('several people are picked, ticked again when the picker reopens, and follow what code sets', async () => {
  const { form, submit } = await openForm([{ dataKey: 'people', type: 'personSelect', label: '参与人员' }]);
  await tap('参与人员');
  await tap('林晓燕');
  await tap('王建军');
  await tap('确定');
  expect(await screen.findByText('林晓燕，王建军')).toBeTruthy();

  await tap('参与人员');
  await tap('王建军');
  await tap('确定');
  expect(await submit()).toMatchObject({ people: [{ userId: 'u2', userName: '林晓燕', phone: '13800010002' }] });

  await act(() => form.setFieldsValue({ people: [] }));
  expect(screen.getByText('请选择')).toBeTruthy();
});

test('one person is picked with the first tap', async () => {
  const onChange = jest.fn();
  await openAlone(<FormPersonField label="整改人" value={{ userId: 'u3', userName: '王建军' }} onChange={onChange} />);
  await tap('整改人');
  await tap('林晓燕');
  expect(onChange).toHaveBeenCalledWith(expect.objectContaining({ userId: 'u2' }));
});

test('a project field shows a saved text, and answers with both ids after a pick', async () => {
  const { submit } = await openForm([{ dataKey: 'project', type: 'selectProject', label: '项目' }], {
    data: { project: '老城区改造' },
  });
  await tap('老城区改造');
  await tap('城西实验小学');
  expect(await screen.findByText('城西实验小学')).toBeTruthy();
  expect(await submit()).toEqual({ project: { projectName: '城西实验小学', projectId: 'p2', id: 'p2' } });
});

test('a project row that is disabled only shows its project', async () => {
  await openAlone(<SelectProjectRow label="选择项目" disabled value={{ title: '滨江花园三期', id: 'p1' }} />);
  await tap('滨江花园三期');
  expect(screen.queryByText('城西实验小学')).toBeNull();
});

test('a contract is picked whole', async () => {
  const { submit } = await openForm([{ dataKey: 'contract', type: 'selectContract', label: '合同' }]);
  await tap('合同');
  await tap('塔吊租赁合同');
  expect(await submit()).toMatchObject({ contract: { id: 'ct4', contractName: '塔吊租赁合同' } });
});

describe('a supplier from the list', () => {
  const supplier = (comConfig: object) => [
    { dataKey: 'supplier', type: 'selectSupplier', label: '供方', comConfig: { route: 'Alone', ...comConfig } },
  ];
  const data = { supplier: { supplierId: 's1', supplierName: '杭州恒固钢材有限公司' } };

  test('the same one changes nothing, and another only when it may', async () => {
    const beforeOnChange = jest.fn(async () => false);
    const onChange = jest.fn();
    await openForm(supplier({ beforeOnChange, onChange }), { data });
    await tap('供方');
    await tap('杭州恒固钢材有限公司');
    expect(beforeOnChange).not.toHaveBeenCalled();

    await tap('供方');
    await tap('宁波东方线缆销售有限公司');
    expect(beforeOnChange).toHaveBeenCalledTimes(1);
    expect(onChange).not.toHaveBeenCalled();

    beforeOnChange.mockResolvedValue(true);
    await tap('供方');
    await tap('宁波东方线缆销售有限公司');
    expect(onChange).toHaveBeenCalledWith(expect.objectContaining({ supplierId: 's4', contactUser: '郑凯' }));
    expect(await screen.findByText('宁波东方线缆销售有限公司')).toBeTruthy();
  });

  test('the list opens only when the materials may go', async () => {
    await openForm(supplier({ isRule: true }), { data });
    await tap('供方');
    await tap('不清空');
    expect(screen.queryByText('宁波东方线缆销售有限公司')).toBeNull();
    await tap('供方');
    await tap('清空');
    expect(await screen.findByText('宁波东方线缆销售有限公司')).toBeTruthy();
  });

  test('a field that is only read does nothing', async () => {
    const onClose = jest.fn();
    await openForm(supplier({ noChange: true, onClose }), { data });
    await tap('杭州恒固钢材有限公司');
    expect(onClose).not.toHaveBeenCalled();
  });
});

describe('a supplier found by typing', () => {
  const schema = [{ dataKey: 'supplier', type: 'supplierInput', label: '供方', comConfig: { supplierType: 4 } }];
  const search = (text: string) => fireEventAsync.changeText(screen.getByLabelText('供方'), text);

  test('the text is sought as it stands, and marked wherever a name has it', async () => {
    const { submit } = await openForm(schema);
    await tap('供方');
    await search('.*');
    expect(screen.queryByText('杭州恒固钢材有限公司')).toBeNull();
    expect(screen.getByText('+ 新建')).toBeTruthy();

    await search('杭');
    const name = screen.getByText('杭州余杭区良渚街道顺达建筑材料经营部（个体工商户）');
    expect(within(name).getAllByText('杭')).toHaveLength(2);
    await fireEventAsync.press(name);
    expect(screen.queryByText('+ 新建')).toBeNull();
    expect(await submit()).toMatchObject({ supplier: { supplierId: 's3' } });
  });

  test('one that is added there is taken, as the store knows it if it does', async () => {
    const { submit } = await openForm(schema);
    const add = async (name: string) => {
      await tap('供方');
      await tap('+ 新建');
      await fireEventAsync.changeText(await screen.findByLabelText('供应商名称'), name);
      await tap('保存');
      await waitFor(() => expect(screen.queryByLabelText('供应商名称')).toBeNull());
    };
    await add('新发建材');
    expect(await submit()).toMatchObject({ supplier: { supplierId: 's1001', supplierName: '新发建材' } });

    const known = { supplierId: 's1002', supplierName: '顺丰石材', companyId: 'c1' };
    await act(async () => {
      getRootStore().supplier.receiptSupplierList = [known];
    });
    await add('顺丰石材');
    expect(await submit()).toEqual({ supplier: known });
  });
});
