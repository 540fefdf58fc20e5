import Clipboard from '@react-native-clipboard/clipboard';
import { View } from 'react-native';
import { closeScreen, push } from '~/navigation/navigate';
import { phone } from '~/preview/host';
import { write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, getRootStore, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { getItem, INQUIRY_HELP_NUMS, setItem } from '~/utils/storage';

const search = async (placeholder: string, text: string) =>
  fireEventAsync.changeText((await screen.findAllByPlaceholderText(placeholder))[0], text);
const tapFirst = async (text: string) => fireEventAsync.press((await screen.findAllByText(text))[0]);
const expectTop = (name: string) => waitFor(() => expect(routeNames()?.at(-1)).toBe(name));

test('a category is shared only once its materials are confirmed', async () => {
  await openAbove('InquiryPurchase');
  const sent = watchRequests();
  await search('关键字搜索', '混凝');
  expect(screen.queryByText('砌体材料')).toBeNull();
  await tapFirst('查看详情');
  expect(await screen.findAllByText('待确认')).toHaveLength(4);
  await tap('生成询价单');
  expect(screen.queryByText('分享至')).toBeNull();

  await tap('去确认');
  await tap('确认');
  await screen.findByText('确认成功');
  expect(sent('update/status')).toEqual([{ projectId: 'p1', inquirySubjectId: 'subject2', inquiryStatus: 3 }]);
  expect(screen.queryByText('确认')).toBeNull();
  await act(async () => closeScreen(null));
  await waitFor(() => expect(screen.queryByText('待确认')).toBeNull());

  const path = '/inquirySheet.html?projectId=p1&inquirySubjectId=subject2';
  await tap('生成询价单');
  await tap('微信');
  expect(phone.asked.at(-1)).toMatchObject({
    args: [{ suffixUri: path, description: '商品混凝土,细石混凝土,抗渗混凝土,预拌砂浆' }],
  });
  await tap('复制链接');
  expect(await Clipboard.getString()).toBe(getRootStore().htmlHost + path);
  expect(screen.queryByText('分享至')).toBeNull();
});

test('a category that failed to load shows nothing of the one before', async () => {
  await openAbove('InquiryDetail', { inquirySubjectId: 'subject1', type: 2 });
  await screen.findByText('再次分享');
  await act(async () => closeScreen(null));
  watchRequests({ 'machine/list': new Error('服务繁忙') });
  await act(async () => push('InquiryDetail', { inquirySubjectId: 'subject5', type: 2 }));
  await screen.findAllByText('服务繁忙');
  expect(screen.queryByText(/螺纹钢|再次分享/)).toBeNull();
});

test('a correction is checked, and stays in its sheet until it has been saved', async () => {
  const named = { supplierMaterial: 'sm10', name: '细石混凝土', unit: 'm³' };
  const material = { ...named, inquiryConsumption: 5, inquiryStatus: 3, projectId: null };
  const answers: Record<string, unknown> = { 'inquiry/update/v1': new Error('服务繁忙'), 'list/v3': [material] };
  const sent = watchRequests(answers);
  await openAbove('InquiryMaterialConfirm');
  await tap('细石混凝土');
  await write('材料名称', '');
  await write('单位', '');
  await tap('确认');
  expect(screen.getByText(/不能为空/)).toHaveTextContent('材料名称不能为空');
  await write('材料名称', '垫层混凝土');
  await tap('确认');
  expect(screen.getByText(/不能为空/)).toHaveTextContent('单位不能为空');
  await write('单位', '方');
  await tap('确认');
  await screen.findByText('服务繁忙');
  await fireEventAsync.press(screen.getByLabelText('关闭'));
  await screen.findByText('填写的内容尚未保存，确定放弃吗？');
  await tap('取消');
  expect(screen.getByLabelText('材料名称').props.value).toBe('垫层混凝土');

  delete answers['inquiry/update/v1'];
  delete answers['list/v3'];
  await tap('确认');
  await screen.findByText('垫层混凝土');
  expect(screen.queryByText('编辑材料')).toBeNull();
  expect(sent('inquiry/update/v1').at(-1)).toMatchObject({ projectId: 'p1', unit: '方', inquirySubjectName: '混凝土' });
});

test('materials are moved one after the other, and the last one says so', async () => {
  await openAbove('InquiryMaterialConfirm');
  const sent = watchRequests();
  await screen.findByText('数量2');
  await tap('去分类');
  await expectTop('NoCategoryMaterial');
  await tap('去分类');
  await tap('确定');
  await screen.findByText('请选择分类');
  await search('请输入关键字查询', '混凝');
  expect(screen.queryByText('安装材料')).toBeNull();
  await tap('土建材料');
  await tap('主体结构');
  expect(screen.queryByText('钢材')).toBeNull();
  await tap('混凝土');
  await tap('确定');
  await screen.findByText('分类成功');
  expect(sent('batch/move')).toMatchObject([
    { inquirySubjectId: 'subject2', inquirySubjectName: '混凝土', number: '02' },
  ]);

  await waitFor(() => expect(screen.getAllByText('去分类')).toHaveLength(1));
  await tap('去分类');
  await tap('五金劳保');
  await tap('确定');
  await tap('我知道了');
  await expectTop('NoCategoryMaterial');
  await act(async () => closeScreen(null));
  await screen.findByText('混凝土(5)');
  await screen.findByText('膨胀螺栓');
  expect(screen.queryByText('去分类')).toBeNull();
});

test('when the chosen category is gone after a move, the first one is shown', async () => {
  const answers: Record<string, unknown> = {
    'inquiry/list/v1': [{ supplierMaterial: 'sm7' }, { supplierMaterial: 'sm8' }],
  };
  watchRequests(answers);
  await openAbove('InquiryMaterialConfirm');
  await tap(/^砌体材料/);
  await screen.findByText('页岩多孔砖');
  answers['subject/list/v1'] = [{ inquirySubjectId: 'subject1', inquirySubjectName: '钢材' }];
  await tap('去分类');
  await expectTop('NoCategoryMaterial');
  await tapFirst('去分类');
  await tap('五金劳保');
  await tap('确定');
  await expectTop('NoCategoryMaterial');
  await act(async () => closeScreen(null));
  await screen.findByText('螺纹钢');
});

test('opening a group closes the others, and its own groups come back closed', async () => {
  await openAbove('CategorySelect', { material: { supplierMaterial: 'sm7' } });
  await tap('土建材料');
  await tap('主体结构');
  expect(screen.getByText('钢材')).toBeTruthy();
  await tap('安装材料');
  expect(screen.queryByText('主体结构')).toBeNull();
  await tap('土建材料');
  expect(screen.queryByText(/钢材|给排水/)).toBeNull();
});

test('the tip is shown until it has been closed five times', async () => {
  const measure = jest.mocked((View.prototype as View).measureInWindow);
  measure.mockImplementation((tell) => tell(200, 100, 30, 20));
  await setItem(INQUIRY_HELP_NUMS, 4);
  await openAbove('InquiryMaterialConfirm');
  await tap('材料名和数量可修改');
  expect(await getItem(INQUIRY_HELP_NUMS)).toBe(5);

  await act(async () => closeScreen(null));
  await act(async () => push('InquiryMaterialConfirm'));
  await screen.findByText('商品混凝土');
  await expect(screen.findByText('材料名和数量可修改', {}, { timeout: 600 })).rejects.toThrow();
  measure.mockReset();
});

test('"去确认" confirms the category that it was tapped in', async () => {
  const sent = watchRequests({
    'subject/list/v1': [{ inquirySubjectId: 'subject2' }, { inquirySubjectId: 'subject4' }],
  });
  await openAbove('InquiryDetail', { inquirySubjectId: 'subject4', type: 1 });
  await tap('去确认');
  await tap('确认');
  await screen.findByText('确认成功');
  expect(sent('update/status')).toMatchObject([{ inquirySubjectId: 'subject4' }]);
});

test('the categories load again after a move, by whichever way it was reached, and not otherwise', async () => {
  await openAbove('InquiryPurchase');
  await tapFirst('查看详情');
  const sent = watchRequests({ 'batch/move': true });
  await act(async () => closeScreen(null));
  await tapFirst('查看详情');
  expect(sent('subject/list/v2')).toHaveLength(0);

  await act(async () => push('CategorySelect', { material: { supplierMaterial: 'sm7' } }));
  await tap('五金劳保');
  await tap('确定');
  await expectTop('InquiryDetail');
  await act(async () => closeScreen(null));
  await waitFor(() => expect(sent('subject/list/v2')).toHaveLength(1));
});

test('what one project has under inquiry is confirmed and sorted in it, though another was chosen meanwhile', async () => {
  await openAbove('InquiryPurchase');
  await screen.findAllByText('查看详情');
  const sent = watchRequests({
    'update/status': true,
    'batch/move': true,
    'inquiry/list/v1': [{ supplierMaterial: 'sm7' }, { supplierMaterial: 'sm8' }],
  });
  await act(async () => getRootStore().setProjectInfo({ id: 'p3', name: '枢纽' }));
  try {
    await tapFirst('查看详情');
    await tap('去确认');
    await tap('确认');
    await screen.findByText('确认成功');
    expect(sent('update/status')).toMatchObject([{ projectId: 'p1' }]);
    await tap('去分类');
    await expectTop('NoCategoryMaterial');
    await tapFirst('去分类');
    await tap('五金劳保');
    await tap('确定');
    await waitFor(() => expect(sent('batch/move')).toMatchObject([{ projectId: 'p1' }]));
  } finally {
    await act(async () => getRootStore().setProjectInfo({ id: 'p1', name: '滨江花园三期' }));
  }
});
