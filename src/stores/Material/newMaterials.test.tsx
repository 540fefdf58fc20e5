import { openAbove } from '~/test/flows';
import { act, getRootStore, screen } from '~/test/openModule';
import { watchRequests } from '~/test/requests';

test.each(['materialInfo', 'piecemealStore'] as const)(
  "%s adds a new material with the origin of its flow's project, and a second time keeps its line",
  async (name) => {
    await openAbove('UpdatePage');
    const cart = getRootStore()[name];
    const posted = watchRequests();
    cart.setProject({ projectId: 'p2' });
    const add = () => act(() => cart.addMaterialList([{ materialName: `垫块${name}`, unit: '个' }]));
    await add();
    await add();
    expect(posted('get/origin/v1')).toEqual([{ projectId: 'p2' }]);
    expect(posted('trilateral/list/v1')[0].materialList).toMatchObject([{ projectId: 'p2', origin: 1 }]);
    expect(cart.selectedList).toHaveLength(1);
  },
);

test('an answer without materials is no success, and what was typed stays', async () => {
  await openAbove('UpdatePage');
  const cart = getRootStore().materialInfo;
  watchRequests({ 'trilateral/list/v1': null });
  cart.initAddInfoList({ materialName: '垫块', unit: '个' });
  await act(() => expect(cart.addMaterialList(cart.addInfoList)).rejects.toThrow('材料没有添加成功'));
  await screen.findByText(/材料没有添加成功/);
  expect(cart.addInfoList).toMatchObject([{ materialName: '垫块' }]);
});
