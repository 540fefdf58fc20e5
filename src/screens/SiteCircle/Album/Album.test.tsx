import * as controls from '~/components/controls/CheckBox';
import { openAbove, routeNames } from '~/test/flows';
import { act, fireEvent, fireEventAsync, getRootStore, openModule, screen, waitFor } from '~/test/openModule';
import { holdAnswers, watchRequests } from '~/test/requests';
import { tap } from '~/test/tap';
import { AlbumStore } from './AlbumStore';

const LIST = 'resource/query';
const images = (day: number, count: number) =>
  Array.from({ length: count }, (_, i) => ({ key: `${day}-${i}`, url: 'https://f/1.jpg', formatDate: `${day}:${i}` }));
const answer = (count: number) => ({
  records: [1, 2].map((day) => ({ date: `2026-03-0${day}`, count: count / 2, images: images(day, count / 2) })),
  allCount: count,
});
/** A grid draws its photos once it knows its width. */
const layOut = async () => {
  await screen.findAllByText(/ 张/);
  const grids = screen.UNSAFE_root.findAll(
    (node) => typeof node.type === 'string' && node.props.onLayout && node.props.style?.[0]?.flexWrap === 'wrap',
  );
  await act(async () => {
    for (const grid of grids) fireEvent(grid, 'layout', { nativeEvent: { layout: { width: 360, height: 100 } } });
  });
};
const choosePhotos = async () => {
  await layOut();
  await fireEventAsync.press(screen.getByLabelText('选择照片'));
};
const photo = (label: string) => screen.getByLabelText(`照片 ${label}`);

test('ticking one of 200 photos redraws that photo alone', async () => {
  watchRequests({ [LIST]: answer(200) });
  await openModule('AlbumIndex');
  await choosePhotos();
  const drawn = jest.spyOn(controls, 'CheckBox');
  await fireEventAsync.press(photo('1:3'));
  await screen.findByText('已选择1张图片');
  expect(drawn).toHaveBeenCalledTimes(1);
});

test('the chosen photos are shared in their order, and a reload leaves none chosen', async () => {
  const sent = watchRequests({ [LIST]: answer(6) });
  await openModule('AlbumIndex');
  await screen.findByText('全部照片(6)');
  await choosePhotos();
  await tap('微信');
  for (const label of ['2:0', '1:1', '1:0', '1:0']) await fireEventAsync.press(photo(label));
  await tap('微信');
  await waitFor(() => expect(sent('resource/share')).toHaveLength(1));
  expect(sent('resource/share')[0]).toEqual({ businessType: 'MOMENT', filters: {}, imageKeys: ['1-1', '2-0'] });

  await tap('全选');
  await screen.findByText('已选择6张图片');
  await tap('取消');
  await screen.findByText('全部照片(6)');
});

test('ticks outlast the answer to filters that have been replaced', async () => {
  watchRequests({ [LIST]: answer(6) });
  await openModule('UpdatePage');
  const album = new AlbumStore(getRootStore(), {});
  const replaced = album.albumPageStore;
  const late = replaced.initList();
  album.search({ projectId: 'p1' });
  await act(() => album.albumPageStore.initList());
  album.setSelectAll(true);
  await act(() => late);
  await act(() => replaced.refreshList());
  expect(album.selectedCount).toBe(6);
});

test('a photo that was deleted leaves the album', async () => {
  await openModule('AlbumIndex', { props: { id: 'my', title: '我的照片', watermarkType: 'my' } });
  await screen.findByText(/^我的照片\(1/);
  expect(screen.queryByText('筛选人员')).toBeNull();
  const [title] = screen.getAllByText(/^我的照片/).map((node) => String(node.props.children));
  await layOut();
  await fireEventAsync.press(screen.getAllByLabelText(/^照片/)[0]);
  await tap('删除');
  await screen.findByText('确定删除选中照片吗？');
  await tap('确定');
  await waitFor(() => expect(routeNames()).toEqual(['AlbumIndex']));
  await waitFor(() => expect(screen.queryByText(title)).toBeNull());
});

test('figures are those of the person chosen last, and none stay when theirs fail', async () => {
  const answers: Record<string, unknown> = {};
  const sent = watchRequests(answers);
  await openAbove('PictureStatisticsIndex');
  await screen.findByText('施工员');
  expect(sent('statistical/total')[0]).toEqual({ businessType: 'MOMENT', filters: {} });
  const release = holdAnswers('statistical/total');
  await tap('工程项目');
  await tap('城西实验小学');
  answers['statistical/total'] = new Error('网络不稳');
  await act(async () => release());
  await screen.findAllByText('立即刷新');
  expect(screen.queryByText('施工员')).toBeNull();
});
