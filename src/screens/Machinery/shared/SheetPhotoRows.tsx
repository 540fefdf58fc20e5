import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import type { PictureUploadFieldProps } from '~/components/form/fields/PictureUploadField';
import PictureUploadField from '~/components/form/fields/PictureUploadField';
import { Text } from '~/components/text/Text';
import type { MachineRegisterSheet, SheetPicture } from '~/services/Machinery/machinery';
import type { UploadedFile } from '~/utils/files';
import { addressOf } from '~/utils/files';
import { rowStyles } from './rowStyles';

import { type LineProps, SheetInputRow, SheetLine } from './SheetRows';

interface PhotoRowProps
  extends LineProps,
    Pick<PictureUploadFieldProps, 'onlyWater' | 'needOriginal' | 'photoHelpView' | 'photoHelpTitle' | 'max'> {
  imgList?: readonly SheetPicture[] | null;
  oriImgList?: readonly SheetPicture[] | null;
  onChangeImg?: (pictures: UploadedFile[], originals: UploadedFile[]) => void;
  /** Puts a text of several lines above the pictures. */
  hasText?: boolean;
  textContent?: string | null;
  onChangeText?: (text: string) => void;
  placeholder?: string;
  /** Stands between title and pictures. */
  children?: ReactNode;
}

const asFiles = (pictures?: readonly (SheetPicture | { url?: string })[] | null) =>
  (pictures ?? [])
    .filter(addressOf)
    .map((one) => (typeof one === 'string' ? { name: one, url: one } : one) as UploadedFile);

export function SheetPhotoTextRow({
  imgList,
  oriImgList,
  onChangeImg,
  onlyWater,
  needOriginal,
  photoHelpView,
  photoHelpTitle,
  max,
  hasText,
  textContent,
  onChangeText,
  placeholder = '请输入',
  children,
  ...line
}: PhotoRowProps) {
  const pictures = asFiles(imgList);
  return (
    <SheetLine {...line} vertical>
      {children}
      {hasText && line.isEdit && (
        <AppTextInput
          multiline
          style={[rowStyles.block, rowStyles.input]}
          value={textContent ?? ''}
          accessibilityLabel={line.title}
          {...{ placeholder, onChangeText }}
        />
      )}
      {hasText && !line.isEdit && <Text style={rowStyles.block}>{textContent || '--'}</Text>}
      {line.isEdit || pictures.length ? (
        <PictureUploadField
          noBorder
          imageSize={56}
          style={styles.pictures}
          preview={!line.isEdit}
          value={pictures}
          oriValue={asFiles(oriImgList)}
          onChange={(changed, originals) => onChangeImg?.(asFiles(changed), asFiles(originals))}
          {...{ onlyWater, needOriginal, photoHelpView, photoHelpTitle, max }}
        />
      ) : null}
    </SheetLine>
  );
}

interface VoucherRowProps {
  itemData: Pick<MachineRegisterSheet, 'settlementFile'>;
  isEdit?: boolean;
  onChange?: (fields: { settlementFile: string[] }) => void;
}

export const SheetVoucherRow = ({ itemData: { settlementFile }, isEdit, onChange }: VoucherRowProps) =>
  isEdit || settlementFile?.some(Boolean) ? (
    <SheetPhotoTextRow
      title="凭证"
      isEdit={isEdit}
      imgList={settlementFile}
      onChangeImg={(files) => onChange?.({ settlementFile: files.map(({ url }) => url) })}
    >
      {isEdit && <Text style={rowStyles.note}>请上传纸质登记凭证</Text>}
    </SheetPhotoTextRow>
  ) : (
    <SheetInputRow title="凭证" emptyMark="无" />
  );

const styles = StyleSheet.create({
  pictures: { paddingHorizontal: 0, paddingVertical: 0, backgroundColor: 'transparent' },
});
