import { type Shot, takePhoto } from '~/native/camera';
import { hostModule } from '~/native/host';
import { isIOS } from '~/native/platform';
import type { LocalFile } from '~/native/records';
import { isGranted, mayUse } from '~/native/rights';
import { currentNavigator, push } from '~/navigation/navigate';
import { getRootStore } from '~/stores/RootStore';
import { Cancelled, confirm, Toast } from '~/utils/feedback';
import type { UploadedFile } from '~/utils/files';
import { showActionSheet } from '../dialogs/ActionSheet';
import { showUploadProgress } from './UploadProgress';

const TAKE_PHOTO = 'take_photo';
const WATER_MARK = 'water_mark';
const SELECT_MULTI = 'select_multi';
const SELECT_FILE = 'select_file';

const sources = [
  { name: TAKE_PHOTO, key: 'hasTakePhoto', title: '拍照' },
  { name: WATER_MARK, key: 'hasWatermark', title: '水印相机' },
  { name: SELECT_MULTI, key: 'hasAlbum', title: '从相册选择' },
  { name: SELECT_FILE, key: 'hasFile', title: '选择附件' },
] as const;

type PictureSource = (typeof sources)[number];

/** A source is offered unless its key is false. */
export interface PickOptions extends Partial<Record<PictureSource['key'], boolean>> {
  /** The most pictures or files that the album or the file picker gives. */
  multiMax?: number;
  title?: string;
}

export type { LocalFile };

interface PickedImage extends LocalFile {
  /** The local path to upload. */
  key: string;
}

/** The local path to upload. */
export const getPicPathPerPlatfrom = ({ uri, path }: LocalFile) => (isIOS() ? uri : path) as string;

/** Lets the person choose where pictures come from; a single source is taken without asking. */
async function showPickers(options: PickOptions = {}): Promise<PictureSource> {
  const offered = sources.filter(({ key }) => options[key] !== false);
  if (offered.length === 1) return offered[0];
  const index = await showActionSheet({
    title: options.title ?? '选择照片',
    options: [...offered.map(({ title }) => title), '取消'],
    cancelIndex: offered.length,
  });
  if (!offered[index]) throw new Cancelled('cancel');
  return offered[index];
}

/** Gets pictures or files from the phone, without uploading them. Fails when the person gives up. */
export async function chooseImage(options: PickOptions = {}): Promise<PickedImage[]> {
  const { name } = await showPickers(options);
  const picked = await pickFrom[name](options);
  return picked.map((item) => ({ ...item, key: getPicPathPerPlatfrom(item) }));
}

const pickFrom: Record<PictureSource['name'], (options: PickOptions) => Promise<LocalFile[]>> = {
  async [TAKE_PHOTO]() {
    const answer = await takePhoto();
    if (answer.didCancel || answer.error) throw Object.assign(new Cancelled(), answer);
    return answer.assets ?? [];
  },

  async [WATER_MARK]() {
    if (!(await isGranted('isLocationPermission'))) {
      Toast.show('定位权限未获取');
      throw new Cancelled('未开启定位权限');
    }
    // A quick second tap opens no second camera.
    if (currentNavigator()?.getCurrentRoute()?.name === 'WaterCamera') throw new Cancelled();
    return new Promise((resolve) => {
      push('WaterCamera', { onConfirm: ({ data, watermarkData }) => resolve([{ ...data, watermarkData }]) });
    });
  },

  [SELECT_MULTI]: ({ multiMax }) => pickFromAlbum(multiMax || 100),
  [SELECT_FILE]: async ({ multiMax }) => (await hostModule('QVRCameraModule')?.selectFile?.(multiMax)) ?? [],
};

const pickFromAlbum = async (max: number) => (await hostModule('QVRCameraModule')?.multiSelectPic?.(max)) ?? [];

/** Gets pictures from the album, without a choice of sources; none when the person gave up. */
export const multiSelectPic = (max: number) => pickFromAlbum(max).catch(() => []);

/** Takes a photo with the host's own watermark camera; nothing when the person gave up. */
export const takeWaterMarkPic = async () =>
  hostModule('QVRCameraModule')
    ?.takeWaterMarkPic?.({})
    .catch(() => undefined);

/** The addresses of what was taken with the host's invoice camera, which uploads by itself. */
export const takeInvoicePhotos = async () =>
  (await hostModule('QVRCameraModule')
    ?.takeInvoicePhotos?.({})
    .catch(() => undefined)) ?? [];

/** Android's camera and storage are asked for before anything is offered. */
export const mayPick = () => mayUse('isCameraPermission', 'isWritePermission');

/** Uploads one file of the phone while the module is covered, and answers with its address. */
export function uploadSingleImage(path: string, ext: object = {}): Promise<string> {
  const upload = (async () => {
    const url = await hostModule('UploadModule')?.uploadImage?.({ path, ext });
    if (!url) throw new Error('上传失败');
    return url;
  })();
  getRootStore().loading.setFullLoading(upload);
  return upload;
}

/**
 * Uploads side by side and answers with one address a file, in their order. What failed can be sent again
 * without choosing anew; without an answer the person gave up.
 */
export async function uploadPicked(
  files: readonly Pick<PickedImage, 'key' | 'watermarkData'>[],
): Promise<string[] | undefined> {
  const urls: (string | undefined)[] = files.map(() => undefined);
  while (true) {
    const uploads = files.flatMap(({ key, watermarkData }, index) =>
      urls[index] ? [] : [uploadSingleImage(key, watermarkData).then((url) => (urls[index] = url))],
    );
    if (!uploads.length) return urls as string[];
    showUploadProgress(uploads);
    const failed = (await Promise.allSettled(uploads)).filter(({ status }) => status === 'rejected').length;
    if (failed && !(await wantsToRetry(failed))) return undefined;
  }
}

async function wantsToRetry(failed: number, givenUp = '上传失败, 请重新选择图片') {
  try {
    await confirm(`有 ${failed} 个文件没有传上去，请检查网络后重新上传，不用重新选择。`, '上传失败', {
      cancel: '放弃',
      confirm: '重新上传',
    });
    return true;
  } catch {
    Toast.show(givenUp);
    return false;
  }
}

/** Uploads pictures in one request; otherwise like `uploadPicked`. `givenUp` is said when the person gives up. */
export async function uploadApprovalImages(
  pictures: readonly LocalFile[],
  givenUp?: string,
): Promise<string[] | undefined> {
  const upload = async () => {
    const paths = pictures.map(getPicPathPerPlatfrom);
    const urls = await hostModule('UploadModule')?.uploadApprovalImages?.(paths);
    if (!urls?.length) throw new Error('上传失败');
    return urls;
  };
  while (true) {
    const uploading = upload();
    getRootStore().loading.setFullLoading(uploading);
    const urls = await uploading.catch(() => undefined);
    if (urls || !(await wantsToRetry(pictures.length, givenUp))) return urls;
  }
}

/** What a file of the phone became once it was uploaded. */
export interface Uploaded {
  picked: PickedImage;
  url: string;
}

/** For fields: asks for rights, lets the person choose and uploads. Empty when they gave up on the way. */
export async function pickAndUpload(options: PickOptions): Promise<Uploaded[]> {
  if (!(await mayPick())) return [];
  const picked = await chooseImage(options).catch(() => []);
  const urls = await uploadPicked(picked);
  return urls ? picked.map((item, index) => ({ picked: item, url: urls[index] })) : [];
}

/** The file's own name, or one made of a word, its position in the list and the kind of file at the address. */
export const nameOf = ({ picked, url }: Uploaded, position: number, word = '图片') =>
  picked.name || `${word}${position}.${/\.(\w+)$/.exec(url)?.[1] ?? 'png'}`;

/** Gets one uploaded picture, or nothing when a right is missing or the upload failed. */
export async function takeSingleImage(options: PickOptions = {}): Promise<UploadedFile | undefined> {
  if (!(await mayPick())) return undefined;
  const picked = await chooseImage({
    multiMax: 1,
    hasWatermark: false,
    hasAlbum: true,
    hasTakePhoto: true,
    hasFile: false,
    ...options,
  });
  const urls = await uploadPicked(picked);
  if (!urls?.length) return undefined;
  return { url: urls[0], name: nameOf({ picked: picked[0], url: urls[0] }, 1) };
}

interface ImagePickerOptions {
  title?: string;
  takePhotoButtonTitle?: string;
  customButtons: readonly { name: string; title: string }[];
  cancelButtonTitle: string;
  [unread: string]: unknown;
}

type ImagePickerAnswer = Partial<Shot> & { customButton?: string; didCancel?: boolean };

/** Offers the phone's camera and choices that the caller carries out itself; `callback` hears which one. */
export async function showImagePicker(options: ImagePickerOptions, callback: (answer: ImagePickerAnswer) => void) {
  const { title = '选择照片', takePhotoButtonTitle, customButtons, cancelButtonTitle } = options;
  const own = takePhotoButtonTitle ? [takePhotoButtonTitle] : [];
  const buttons = [...own, ...customButtons.map((button) => button.title)];
  const index = await showActionSheet({
    title,
    options: [...buttons, cancelButtonTitle],
    cancelIndex: buttons.length,
  });
  if (index < own.length) {
    const { assets } = await takePhoto();
    if (assets?.[0]) callback({ path: assets[0].uri, ...assets[0] });
  } else if (index < buttons.length) callback({ customButton: customButtons[index - own.length].name });
  else callback({ didCancel: true });
}

const photoSheet = {
  takePhotoButtonTitle: '拍照',
  customButtons: sources.filter(({ name }) => name === WATER_MARK || name === SELECT_MULTI),
  cancelButtonTitle: '取消',
};

/** Offers the camera, the host's watermark camera and the album. `take` gets no photos when the person gave up. */
export const askForPhotos = (most: number, take: (photos: LocalFile[]) => void) =>
  showImagePicker(photoSheet, async ({ didCancel, customButton, ...shot }) => {
    if (customButton === SELECT_MULTI) take(await multiSelectPic(most));
    else if (customButton === WATER_MARK) take([await takeWaterMarkPic()].filter((photo) => !!photo));
    else take(didCancel ? [] : [shot]);
  });

/** Saves a file of the service to the phone and says how it went. */
export async function saveFile(url: string, name?: string | null) {
  const save = async () => {
    const module = hostModule('ReactShareModule');
    if (!module?.saveFile) throw new Error('，请更新应用后重试');
    await module.saveFile({ fileUrl: url, fileName: name || null });
  };
  const saving = save();
  // A large file takes a while, and a second tap would save it twice.
  getRootStore().loading.setFullLoading(saving);
  try {
    await saving;
    Toast.show('保存成功');
  } catch (error) {
    Toast.show(`保存失败${(error as Error)?.message ?? ''}`);
  }
}
