import { render } from '@testing-library/react-native';
import { Dimensions, Platform, StyleSheet } from 'react-native';
import { phone } from '~/preview/host';
import { RootStore, setRootStore } from '~/stores/RootStore';
import { fireEvent, fireEventAsync, getRootStore, openAlone, screen } from '~/test/openModule';
import { AttachmentList } from './AttachmentList';
import { ImageGrid } from './ImageGrid';
import { ImageStrip } from './ImageStrip';
import { ImageView } from './ImageView';
import { SaveToAlbumSheet } from './SaveToAlbumSheet';

beforeEach(() => setRootStore(new RootStore()));

const urls = (count: number) => Array.from({ length: count }, (_, index) => `https://f/${index}.png`);
const tiles = () => screen.queryAllByLabelText('查看图片');
const measure = (width: number) => fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width } } });

test('a grid leaves gaps between its tiles only, and tells their edge', () => {
  const measureComplete = jest.fn();
  render(<ImageGrid imageUrls={urls(6)} measureComplete={measureComplete} />);
  measure(351);
  expect(tiles().map(({ props }) => StyleSheet.flatten(props.style))).toEqual(
    [0, 1, 2, 3, 4, 5].map((index) =>
      expect.objectContaining({ width: 80.25, marginRight: index === 3 ? 0 : 10, marginBottom: index < 4 ? 10 : 0 }),
    ),
  );
  measure(351);
  expect(measureComplete.mock.calls).toEqual([[80.25]]);
});

test.each([
  ['four of six fill the row', 6, {}, 4],
  ['tiles of 90 fit three times', 6, { isFixedWidth: true, size: 90, imageSpace: 6 }, 3],
  ['all of four are shown without a count', 4, {}, 4],
])('a row of pictures: %s', (_, count, props, shown) => {
  render(<ImageView imageUrls={urls(count)} {...props} />);
  measure(351);
  expect(tiles()).toHaveLength(shown);
  expect(screen.queryByText(/^\d+张$/)?.props.children[0]).toBe(count > shown ? count : undefined);
  fireEvent.press(tiles()[shown - 1]);
  expect(getRootStore().previewStore).toMatchObject({ startIndex: shown - 1, images: { length: count } });
});

test.each([
  [5, 5],
  [7, 5],
])('a strip for the screen shows %i pictures in %i tiles', (count, shown) => {
  const { window, screen: phoneScreen } = { window: Dimensions.get('window'), screen: Dimensions.get('screen') };
  Dimensions.set({ window: { ...window, width: 375 }, screen: phoneScreen });
  render(<ImageStrip imageUrls={urls(count)} bothSidesSpace={12} />);
  expect(tiles()).toHaveLength(shown);
  expect(Boolean(screen.queryByText(/张$/))).toBe(count > shown);
});

test('missing lists and records show nothing', () => {
  render(
    <>
      <ImageGrid imageUrls={null} />
      <ImageView imageUrls={undefined} />
      <ImageStrip imageUrls={[]} />
      <SaveToAlbumSheet picList={null} />
      <AttachmentList title="附件" list={null} />
      <AttachmentList list={[null as never, { name: '合同.pdf', url: 'https://f/a.pdf' }]} />
    </>,
  );
  expect(tiles()).toHaveLength(0);
  expect(screen.getAllByText(/^(\/|合同.pdf)$/)).toHaveLength(2);
});

test('an attachment can be downloaded', async () => {
  await openAlone(<AttachmentList list={[{ name: '合同.pdf', url: 'https://f/a.pdf' }]} isShowDownLoadBtn />);
  await fireEventAsync.press(await screen.findByText('下载'));
  expect(await screen.findByText('保存成功')).toBeTruthy();
  expect(phone.asked[0].args).toEqual([{ fileUrl: 'https://f/a.pdf', fileName: '合同.pdf' }]);
});

test('thumbnails open in a viewer of their own', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  await openAlone(<SaveToAlbumSheet title="收货照片" picList={[{ url: 'https://f/1.png' }, 'https://f/2.png']} />);
  await fireEventAsync.press((await screen.findAllByLabelText('查看图片'))[1]);
  expect(await screen.findAllByLabelText('图片')).toHaveLength(2);
});

test.each([ImageGrid, ImageView])(
  '%p, first measured while it is hidden, takes its width when it shows',
  (Pictures) => {
    render(<Pictures imageUrls={urls(2)} />);
    measure(0);
    measure(351);
    expect(StyleSheet.flatten(tiles()[0].props.style).width).toBeGreaterThan(80);
  },
);
