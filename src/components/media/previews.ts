import { isIOS } from '~/native/platform';
import { navigate } from '~/navigation/navigate';
import { getRootStore } from '~/stores/RootStore';
import { Toast } from '~/utils/feedback';
import { DOC_FILE_SUFFIX, getFileSuffix, PIC_SUFFIX, type UploadedFile, XLS_FILE_SUFFIX } from '~/utils/files';

type Picture = string | { url: string };

/** Shows pictures full screen; where they can be deleted, on a screen with a button for it. */
export function handlePreviewImage(
  images: readonly Picture[] | null | undefined,
  startIndex = 0,
  title = '图片查看',
  onDelete?: (index: number) => void,
) {
  if (!images) return;
  const records = images.map((image) => (typeof image === 'string' ? { url: image } : { ...image }));
  if (onDelete) navigate('PreviewImage', { images: records, title, startIndex, onDelete });
  else getRootStore().previewStore.showImage({ images: records, title, startIndex });
}

const isPicture = (name: string | undefined) => ['png', 'jpg'].includes(getFileSuffix(name));

/** Opens one file of a list: a picture together with the list's other pictures. */
export function pressPreview(
  list: readonly UploadedFile[] | null | undefined,
  { name = '', url }: Partial<UploadedFile>,
) {
  if (isPicture(name)) {
    const pictures = getPreviewImageUrls(list);
    handlePreviewImage(pictures, findUrlByIndex(pictures, url) ?? 0);
  } else previewContractAttacthment({ contractAccessoryName: name, contractAccessoryUrl: url });
}

export const getPreviewImageUrls = (list: readonly UploadedFile[] | null | undefined) =>
  list?.filter((file) => isPicture(file?.name) && file.url);

/** The position of the first file at this address. */
export function findUrlByIndex(list: readonly { url: string }[] | null | undefined, url: string | undefined) {
  const index = list?.findIndex((file) => file.url === url) ?? -1;
  return index < 0 ? undefined : index;
}

export interface ContractAttachment {
  contractAccessoryName?: string;
  contractAccessoryUrl?: string;
  /** Used when the first address is none of the web. */
  contractAccessoryRealUrl?: string;
}

/** Opens one file on the screen that can show its kind. */
export function previewContractAttacthment({
  contractAccessoryName: title = '',
  contractAccessoryUrl,
  contractAccessoryRealUrl,
}: ContractAttachment) {
  const url = [contractAccessoryUrl, contractAccessoryRealUrl].find((address) => address?.startsWith('http'));
  if (!url) {
    Toast.show('非法的url');
    return;
  }
  const suffix = getFileSuffix(title, contractAccessoryUrl || contractAccessoryRealUrl);
  const { orgName, phone } = getRootStore();
  const watermarkText = [orgName, phone].filter(Boolean).join(' ') || undefined;
  if (PIC_SUFFIX.includes(suffix)) navigate('PreviewImage', { title, images: [{ url }] });
  else if ([...DOC_FILE_SUFFIX, ...XLS_FILE_SUFFIX].includes(suffix) && !isIOS()) {
    navigate('OfficeOnlineViewer', { title, docUrl: url, watermarkText });
  } else navigate('PreviewPdf', { title, url, watermarkText });
}
