/*
 * Drives the visit screens the way a person would, from the list of drafts to a salesperson's
 * daily, and checks the words on screen, the open routes and the requests sent. The rules for
 * submitting are tested directly through faultOf. The function that watchRequests returns gives
 * the bodies sent to a path, and its argument replaces the answers of chosen paths.
 */
import { NativeModules } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { media } from '~/preview/host/media';
import { choose, write } from '~/test/fill';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEventAsync, openModule, screen, waitFor } from '~/test/openModule';
import { watchRequests } from '~/test/requests';
import { nextTap, tap, tapTwice } from '~/test/tap';
import { VisitDraftStatus } from './VisitDraftStatus';
import { faultOf } from './visitRules';

const ADD = 'office/app/visit/add';
const photo = (type: string) => ({ type, url: `https://files.vorrim.example/${type}.jpg`, time: 1 });
/**
 * A visit that faultOf accepts. The cases below each lay a change over it, so the expected message
 * can be traced to that change.
 */
const full = {
  visitCompanyName: '恒盛建设',
  address: '江南大道588号',
  result: 1,
  contactPerson: '许芳',
  contactPost: 2,
  images: [photo('0'), photo('1')],
  summary: '下周看演示',
};

// The second case breaks two fields and expects the address message, which pins down the order of
// the checks. A name of one blank counts as missing, one photo out of two isn't enough, and a
// visit without a phone number passes.
test.each([
  [{ visitCompanyName: ' ' }, '请输入企业名称'],
  [{ address: '', result: 0 }, '请输入企业地址'],
  [{ result: 0 }, '请选择企业意向'],
  [{ contactPerson: null }, '请输入企业联系人'],
  [{ contactPost: '' }, '请选择联系人职位'],
  [{ images: [photo('0')] }, '请上传规定图片'],
  [{ summary: undefined }, '请输入工作总结'],
  [{ contactPhone: undefined }, undefined],
])('a visit with %j', (change, fault) => expect(faultOf({ ...full, ...change })).toBe(fault));

test('a visit begins with its photo, is filled in, and is submitted once', async () => {
  const sent = watchRequests();
  await openModule('VisitDraftListScreen');
  await tap('新建拜访记录');
  await tap('拜访企业名称');
  await fireEventAsync.changeText(await screen.findByPlaceholderText('请输入公司名进行搜索'), '杭州恒盛');
  await tap('杭州恒盛建设有限公司');
  await screen.findByDisplayValue('杭州市滨江区江南大道588号');
  await choose('请选择企业意向', '一般意向');
  await write('联系人', '许芳');
  await choose('请选择联系人职位', '采购经理');
  await write('联系电话', '1390571');
  // The x makes NumericInputRow refuse this text, so the request below has to carry the 1390571
  // written before it.
  await write('联系电话', '1390571x');
  await fireEventAsync.press(screen.getByLabelText('拍摄出门照片'));
  // One picture is the photo with which the visit began, the other the one just taken.
  await waitFor(() => expect(screen.getAllByLabelText('查看图片')).toHaveLength(2));
  await write('工作总结', '下周看演示');
  await tapTwice('提交');
  await screen.findByText('提交成功');

  // The array has a single element although the button was tapped twice, so a second request would
  // fail here. The province and the latitude were never typed: they come from the phone's
  // position.
  expect(sent(ADD)).toEqual([
    expect.objectContaining({
      status: 1,
      visitCompanyId: 'vc1',
      result: 2,
      contactPost: 2,
      contactPhone: '1390571',
      province: '浙江省',
      lat: 30.2741,
      images: [expect.objectContaining({ type: '0' }), expect.objectContaining({ type: '1' })],
    }),
  ]);
  // The form must be gone after submitting, with the list it was opened from on top again.
  expect(routeNames()).toEqual(['VisitDraftListScreen']);
});

test('an upload that fails loses no photo: it can be repeated', async () => {
  media.failing = 1;
  await openModule('VisitDraftListScreen');
  await tap('新建拜访记录');
  // Repeating the upload has to lead on to the form, where the picture is found without the visit
  // being begun anew.
  await tap('重新上传');
  await screen.findByLabelText('查看图片');
});

test('a photo that can’t be taken again goes only when that was meant', async () => {
  await openModule('VisitDraft', { status: VisitDraftStatus.NEW, newUploadedImages: [photo('0').url] });
  const remove = async () => fireEventAsync.press(await screen.findByLabelText('删除图片'));
  await remove();
  // Cancelling must leave the picture in its slot; after confirming, the slot offers to take the
  // entry photo again.
  await tap('取消');
  screen.getByLabelText('查看图片');
  nextTap();
  await remove();
  await tap('确定');
  await screen.findByLabelText('拍摄进门照片');
});

test('a draft goes back with all that the service sent, and shows the words of its codes', async () => {
  // The form has no field for tenant, so it shows whether unknown properties survive the editing.
  const draft = { ...full, id: 'v9', visitDate: 5, resultText: '有意向', contactPostText: '项目经理', tenant: 't1' };
  // The options fail to load here, so the words 有意向 and 项目经理 can come from nowhere but the draft
  // itself.
  const sent = watchRequests({ 'visit/view': draft, 'visit/enums': new Error('网络不稳定'), [ADD]: null });
  await openModule('VisitDraft', { status: VisitDraftStatus.EDIT, id: 'v9' });
  await screen.findByText('有意向');
  screen.getByText('项目经理');
  await write('联系人', '沈立新');
  await tap('保存');
  // The whole body is compared: besides the contact person and the status, nothing may differ from
  // the draft that was loaded.
  await waitFor(() => expect(sent(ADD)).toEqual([{ ...draft, contactPerson: '沈立新', status: 0 }]));
});

test('options that didn’t come are asked for again, and a refused visit keeps what was typed', async () => {
  const answers: Record<string, unknown> = { 'visit/enums': new Error('网络不稳定'), [ADD]: new Error('请稍后再试') };
  watchRequests(answers);
  await openModule('VisitDraft', { status: VisitDraftStatus.NEW });
  await screen.findByText('网络不稳定');
  // The test changes the object it gave to watchRequests, so from here on the options are answered
  // as usual while submitting and saving still fail.
  delete answers['visit/enums'];
  await choose('请选择企业意向', '无意向');
  await tap('保存');
  await screen.findByText('请稍后再试');
  screen.getByText('无意向');
});

test('leaving asks when there is a photo that can’t be taken again', async () => {
  const leave = async () => {
    // The screen below has a back button too, so the last one found is pressed, which belongs to
    // the screen on top.
    await fireEventAsync.press(screen.getAllByLabelText('返回').at(-1) as never);
  };
  await openAbove('VisitDraft', { status: VisitDraftStatus.NEW });
  await screen.findByText('拜访日期');
  await leave();
  expect(routeNames()).toEqual(['UpdatePage']);

  // Nothing is typed this time either; the photo handed over is enough to make leaving ask first.
  await openAbove('VisitDraft', { status: VisitDraftStatus.NEW, newUploadedImages: [photo('0').url] });
  await screen.findByText('拜访日期');
  await leave();
  await screen.findByText(/当前所填数据将丢失/);
  expect(routeNames()).toEqual(['UpdatePage', 'VisitDraft']);
});

test('a position without coordinates is a failed one, and can be asked for again', async () => {
  const { StorageModule } = NativeModules;
  // The first call gives an empty object, and later ones fall through to the module's own
  // function. So the form starts with a failed position, and the second attempt succeeds.
  const getCurrentLocation = jest.fn<Promise<object>, []>(StorageModule.getCurrentLocation).mockResolvedValueOnce({});
  jest.replaceProperty(NativeModules, 'StorageModule', { ...StorageModule, getCurrentLocation });
  const sent = watchRequests();
  await openModule('VisitDraft', { status: VisitDraftStatus.NEW });
  await screen.findByText('获取定位失败');
  await tap('点击重新定位');
  await screen.findByText(/^浙江省 /);
  await tap('保存');
  // The coordinates found by the second attempt must reach the request, not just the line on
  // screen.
  await waitFor(() => expect(sent(ADD)).toEqual([expect.objectContaining({ lat: 30.2741 })]));
});

test.each([
  ['the keyboard’s key', (input: ReactTestInstance) => act(async () => input.props.onSubmitEditing())],
  ['a tap', () => tap('使用“新公司”')],
])('a typed name is taken as it stands by %s, without an address', async (_, take) => {
  const onSelect = jest.fn();
  await openAbove('VisitCompanyList', { onSelect });
  const input = await screen.findByPlaceholderText('请输入公司名进行搜索');
  await fireEventAsync.changeText(input, '新公司');
  await take(input);
  // A single call with nothing but the name: neither an id nor an address may come along with a
  // typed company.
  expect(onSelect.mock.calls).toEqual([[{ name: '新公司' }]]);
  expect(routeNames()).toEqual(['UpdatePage']);
});

test('what was submitted stands in the daily of its salesperson', async () => {
  await openModule('SalesDailyScreen');
  await tap('陈国强');
  await screen.findByText('陈国强销售日报');
  await tap(/^拜访日期/);
  await screen.findByText('陈国强拜访记录');
  // The detail joins province, city and area with a slash, whereas the form puts a blank between
  // them.
  expect((await screen.findAllByText('浙江省/杭州市/余杭区')).length).toBeGreaterThan(0);
});
