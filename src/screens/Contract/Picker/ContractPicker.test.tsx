import { openAbove, routeNames } from '~/test/flows';
import { fireEventAsync, screen } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';

const search = async (placeholder: string, text: string) =>
  fireEventAsync.changeText(await screen.findByPlaceholderText(placeholder), text);

test('categories are searched, opened and chosen beside those that were given', async () => {
  const callBack = jest.fn();
  const given = { id: 'cg2-1', name: '脚手架', quantity: 3 };
  await openAbove('SelectSubject', { projectId: 'p1', initSelectList: [given], callBack });
  await tap('周转材料');
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(1);
  await search('请输入关键字查询', '砌');
  expect(screen.queryByText('周转材料')).toBeNull();
  await tap('主体材料');
  expect(screen.queryByText('钢材')).toBeNull();
  await tap('砌块');
  await tap('确定');
  expect(callBack.mock.calls).toMatchObject([[[given, { name: '砌块', parentItem: { id: 'cg1' } }]]]);
});

test('the contract picker sends its other parameters, and searches what it has loaded', async () => {
  const sent = watchRequests();
  const onConfirm = jest.fn();
  await openAbove('SelectContract', { projectId: 'p1', isSeal: 1, multiple: true, value: { id: 'ct4' }, onConfirm });
  await search('请输入合同名称', '租赁');
  expect(screen.getAllByRole('checkbox').map(({ props }) => props.accessibilityState.checked)).toEqual([true, false]);
  await tap(/宏力/);
  expect(onConfirm.mock.calls).toMatchObject([[{ id: 'ct14', partyBId: 's5' }]]);
  expect(sent('list/v4')).toEqual([{ projectId: 'p1', isSeal: 1 }]);
  expect(routeNames()).toEqual(['UpdatePage']);
});

test('list, search, panel and a new machine share one choice of budget items', async () => {
  const sent = watchRequests();
  const onSelectList = jest.fn();
  await openAbove('ContractMaterialSelectList', {
    projectId: 'p2',
    selectList: [
      { supplierMaterial: 'machine1', materialName: '挖掘机 PC200' },
      { supplierMaterial: 'crane', materialName: '汽车吊', unit: '天' },
      { supplierMaterial: 'crane', materialName: '汽车吊', unit: '月' },
    ],
    onSelectList,
  });
  await tap('搜索材料');
  await search('请输入', '压路');
  await tap('压路机 18吨');
  await tap('取消');
  await tap('新增');
  await fireEventAsync.changeText(await screen.findByLabelText('机械名称'), '打桩机');
  await fireEventAsync.changeText(screen.getByLabelText('单位'), '台');
  await tap('保存');
  await tap('已选择：5项');
  await fireEventAsync.press(await screen.findByLabelText('删除挖掘机 PC200'));
  await tap('确定');
  expect(onSelectList.mock.calls).toMatchObject([
    [
      [
        { materialName: '汽车吊', unit: '天' },
        { materialName: '汽车吊', unit: '月' },
        { materialName: '压路机 18吨', cantEdit: true },
        { materialName: '打桩机', cantEdit: true },
      ],
    ],
  ]);
  expect(new Set(sent('online/page').map((body) => body?.projectId))).toEqual(new Set(['p2']));
});
