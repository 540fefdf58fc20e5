import type { ImageSourcePropType } from 'react-native';
import excel from '~/assets/file/file_excel.png';
import image from '~/assets/file/file_image.png';
import pdf from '~/assets/file/file_pdf.png';
import unknown from '~/assets/file/file_unknown.png';
import word from '~/assets/file/file_word.png';
import { DOC_FILE_SUFFIX, getFileSuffix, PDF_FILE_SUFFIX, PIC_SUFFIX, XLS_FILE_SUFFIX } from '~/utils/files';

const icons: [suffixes: string[], icon: ImageSourcePropType][] = [
  [PIC_SUFFIX, image],
  [DOC_FILE_SUFFIX, word],
  [XLS_FILE_SUFFIX, excel],
  [PDF_FILE_SUFFIX, pdf],
];

/** The picture for the type of an attachment. */
export function fileIcon(file: { name?: string | null; url?: string | null } | null | undefined): ImageSourcePropType {
  const suffix = getFileSuffix(file?.name, file?.url);
  return icons.find(([suffixes]) => suffixes.includes(suffix))?.[1] ?? unknown;
}
