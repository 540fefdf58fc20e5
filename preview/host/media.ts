import { fileUrl } from '../service/data/files';

/** The phone's camera, album and files, and the host's upload. */
export const media = {
  /** How many of the next uploads fail. */
  failing: 0,
};

/** A file on the phone. */
export const localFile = (name: string) => ({
  // A page may not show files of the machine.
  uri: typeof document === 'undefined' ? `file:///storage/emulated/0/DCIM/${encodeURIComponent(name)}` : fileUrl(name),
  path: `/storage/emulated/0/DCIM/${name}`,
});

const photos = ['二层钢筋绑扎.jpg', '模板支撑.jpg', '塔吊基础.png', '材料进场.jpg', '临边防护.jpg'];
const documents = ['劳务分包合同.pdf', '材料清单.xlsx', '施工方案.docx'];
let taken = 0;

/** Gives the next ones each time, so that picks can be told apart. */
const next = (names: string[], count: number) => Array.from({ length: count }, () => names[taken++ % names.length]);

export const takeShot = () => localFile(next(photos, 1)[0]);

export const QVRCameraModule = {
  multiSelectPic: async (max: number) => next(photos, Math.min(2, max)).map(localFile),
  takeWaterMarkPic: async () => localFile(next(photos, 1)[0]),
  takeInvoicePhotos: async () => ['钢材发票.jpg', '工程款发票.jpg', '模糊的发票.jpg'].map(fileUrl),
  selectFile: async (max = 2) => next(documents, Math.min(2, max)).map((name) => ({ ...localFile(name), name })),
};

export const UploadModule = {
  async uploadImage({ path }: { path: string }) {
    const isOnPage = typeof document !== 'undefined';
    if (isOnPage) await new Promise((resolve) => setTimeout(resolve, 600 + Math.random() * 1200));
    if (media.failing > 0) {
      media.failing--;
      throw new Error('网络连接已断开');
    }
    // A picture that the page has drawn is its own address.
    if (path.startsWith('blob:')) return path;
    return fileUrl(decodeURIComponent(path.slice(path.lastIndexOf('/') + 1)));
  },
  /** Pictures that have an address already stay as they are. */
  uploadImages: (images: (string | { url?: string; path: string })[]) =>
    Promise.all(
      images.map((image): unknown => {
        if (typeof image === 'string') return UploadModule.uploadImage({ path: image });
        return image.url ? image : UploadModule.uploadImage(image);
      }),
    ),
  uploadApprovalImages: (paths: string[]) => Promise.all(paths.map((path) => UploadModule.uploadImage({ path }))),
};

/** Puts a file where the browser keeps downloads. */
export function download(url: string, name = '') {
  if (typeof document === 'undefined') return;
  Object.assign(document.createElement('a'), { href: url, download: name }).click();
}
