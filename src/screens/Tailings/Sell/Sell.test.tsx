import { NativeModules } from 'react-native';
import { openRoute } from '~/navigation/navigate';
import { tailings } from '~/preview/service/data/tailings';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, openModule, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap, tapTwice } from '~/test/tap';

const { QVRCameraModule, UploadModule } = NativeModules as Record<string, Record<string, jest.Mock>>;
const [ADD, EDIT, STATE, LIST] = ['info/add', 'info/edit/', 'info/editState', 'info/pageSell'];

async function addPhotos(source = '从相册选择') {
  await fireEventAsync.press(await screen.findByLabelText('添加照片'));
  await tap(source);
}

test("a project's first tailing waits for a contact, and is then saved once", async () => {
  await openModule('UpdatePage');
  await act(async () => getRootStore().setProjectId('p2'));
  await act(async () => openRoute('TailingSellList'));
  const sent = watchRequests();
  await tap('添加尾料');
  await tap('保存并上架');
  await screen.findByText('请上传尾料照片');
  await addPhotos();
  await screen.findByText('2/9');
  await write('单位', '捆');
  await tap('请选择名称');
  await tap('木模板');
  expect((await screen.findByLabelText('单位')).props.value).toBe('张');
  await write('数量', '12.5');

  await tap('保存并上架');
  await screen.findByText('添加联系人信息');
  await write('姓名', '徐志刚');
  await tap('确定');
  await screen.findByText('请填写正确的姓名和电话号码');
  await write('手机号', '13800010009');
  await tapTwice('确定');
  await screen.findByText('材料新增成功');
  expect(sent('contact/add')).toEqual([{ projectId: 'p2', contactName: '徐志刚', contactPhone: '13800010009' }]);
  expect(sent(ADD)).toMatchObject([{ projectId: 'p2', tailingsName: '木模板', number: '12.5', unit: '张' }]);

  await tap('继续添加');
  await screen.findByText('请选择名称');
  expect(routeNames()).toEqual(['UpdatePage', 'TailingSellList', 'TailingSellCreate']);
  await fireEventAsync.press(await screen.findByLabelText(/返回/));
  await screen.findByText('木模板');
  await screen.findByText('出库登记');
  await act(async () => getRootStore().setProjectId('p1'));
});

describe('whether it is on sale', () => {
  test('button and list tell the new state, though saving the rest then stops', async () => {
    await openAbove('TailingSellList');
    const sent = watchRequests();
    await tap('方木');
    await write('数量', '');
    await tapTwice('下架');
    await screen.findByText('请输入数量');
    await screen.findByText('上架');
    expect(sent(STATE)).toEqual([{ id: 'tl1', putawayState: 2 }]);
    expect(sent(EDIT)).toEqual([]);

    await tap('上架');
    await screen.findByText('请输入大于0的数量再进行上架');
    expect(sent(STATE)).toHaveLength(1);
    await fireEventAsync.press(await screen.findByLabelText(/返回/));
    await screen.findByText('离开页面后当前所填数据将丢失，确定返回吗?');
    await tap('确定');
    await waitFor(() => expect(screen.getAllByText('已下架')).toHaveLength(3));
    expect(sent(LIST)).toHaveLength(1);
    expect(tailings.find('tl1')).toMatchObject({ putawayState: 2, number: 86 });
  });

  test('a changed and a deleted tailing are so in the cart too', async () => {
    await openAbove('TailingSellList');
    const { cart } = getRootStore().tailingStore;
    for (const id of ['tl2', 'tl4']) cart.setSelectedList({ ...tailings.find(id), changeNumber: '2' });
    await tap('覆膜竹胶板');
    await write('单位', '块');
    await tap('保存');
    await screen.findByText('42块', { exact: false });
    expect(cart.getItem('tl2')).toMatchObject({ unit: '块', changeNumber: '2' });

    await tap(/^B1级阻燃/);
    await tap('删除');
    await screen.findByText('确认将这个材料删除？');
    await tap('删除');
    await waitFor(() => expect(screen.queryByText(/^B1级阻燃/)).toBeNull());
    expect(cart.ids).toEqual(['tl2']);
    cart.clearSelected();
  });
});

test.each([
  ['what is there by now', { number: 50, unit: null, photoUrl: [] }, '50'],
  ['the row when that is not known', new Error('网络不稳'), '86'],
])('an edit starts from %s', async (_, answer, number) => {
  const sent = watchRequests({ 'info/get': answer });
  await openAbove('TailingSellCreate', { materialInfo: { ...tailings.find('tl1'), number: 86 } });
  await write('品牌', '山林');
  await tap('保存');
  await screen.findByText('保存成功');
  expect(sent(EDIT)).toMatchObject([{ id: 'tl1', number, unit: '根', brand: '山林', photoUrl: { length: 3 } }]);
});

test('an edit stays in the project in which it was opened, however late its tailing comes', async () => {
  const sent = watchRequests();
  const release = holdAnswers('info/get');
  await openAbove('TailingSellCreate', { materialInfo: { ...tailings.find('tl1'), projectId: null } });
  await act(async () => getRootStore().setProjectId('p2'));
  await act(async () => release());
  await tap('保存');
  await screen.findByText('保存成功');
  expect(sent(EDIT)).toMatchObject([{ id: 'tl1', projectId: 'p1' }]);
});

describe('photos', () => {
  const photoUrl = Array.from({ length: 7 }, (_, i) => `https://f/${i}.jpg`);
  const open = () => {
    watchRequests({ 'info/get': { photoUrl } });
    return openAbove('TailingSellCreate', { materialInfo: tailings.rows[0] });
  };

  test('the album gives no more than there is room for, and a full field takes none', async () => {
    const album = jest.spyOn(QVRCameraModule, 'multiSelectPic').mockResolvedValue([{ uri: 'a' }, { uri: 'b' }]);
    await open();
    await addPhotos();
    await screen.findByText('9/9');
    expect(album).toHaveBeenCalledWith(2);
    expect(screen.queryByLabelText('添加照片')).toBeNull();
  });

  test('a failed upload can be given up, a left album uploads nothing, and the layer always goes', async () => {
    const upload = jest.spyOn(UploadModule, 'uploadApprovalImages').mockRejectedValue(new Error('断网'));
    await open();
    await addPhotos();
    await tap('放弃');
    await screen.findByText('图片上传失败，请重新上传');
    await screen.findByText('7/9');
    jest.spyOn(QVRCameraModule, 'multiSelectPic').mockRejectedValue(new Error('cancel'));
    await addPhotos();
    await waitFor(() => expect(getRootStore().loading.fullLoading).toBe(false));
    expect(upload).toHaveBeenCalledTimes(1);
  });
});

test('the start page counts what waits, anew each time', async () => {
  await openModule('TailingHome');
  await screen.findByText('您有2张待入库单需处理');
  await tap('卖尾料');
  await screen.findByText('方木');
  watchRequests({ 'info/entrance': { totalBuy: 3, orderIngBuy: 0 } });
  await fireEventAsync.press(await screen.findByLabelText(/返回/));
  await screen.findByText('3种材料可调入');
  expect(screen.queryByText(/待入库单/)).toBeNull();
});
