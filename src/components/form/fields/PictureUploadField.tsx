import { type ReactNode, useState } from 'react';
import { Image, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import cameraTile from '~/assets/ic_default_photo.png';
import newCameraTile from '~/assets/ic_picker_add.png';
import { primaryColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { addressOf } from '~/utils/files';
import { closingTime } from '../../dialogs/useTurn';
import { DeletableTile } from '../../media/DeletableTile';
import { thumbnailOf } from '../../media/PictureTile';
import { handlePreviewImage } from '../../media/previews';
import { type PictureUploadsProps, usePictureUploads } from '../../media/usePictureUploads';
import { VideoCaptureSheet } from '../../media/VideoCaptureSheet';
import { Text } from '../../text/Text';
import { FieldRow, type FieldRowProps } from '../FieldRow';
import type { FieldComponentProps } from '../types';

export interface PictureUploadFieldProps
  extends Omit<FieldComponentProps, 'value' | 'onChange'>,
    PictureUploadsProps,
    Omit<FieldRowProps, 'value' | 'label' | 'errors' | 'children'> {
  /** Only shows the pictures. */
  preview?: boolean;
  /** Edge of a picture. */
  imageSize?: number;
  isNew?: boolean;
  /** How to take the photos: shown before the first one, and when asked for. */
  photoHelpTitle?: string;
  photoHelpView?: ReactNode;
  /** Of the row. */
  style?: StyleProp<ViewStyle>;
  /** Around all pictures. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Around each picture. */
  imageWrapperStyle?: StyleProp<ViewStyle>;
}

/** Pictures of a form, all in sight; they are uploaded as soon as they are taken or chosen. */
export default function PictureUploadField({
  preview = false,
  imageSize = 66,
  isNew,
  photoHelpTitle,
  photoHelpView,
  style,
  containerStyle,
  imageWrapperStyle,
  ...field
}: PictureUploadFieldProps) {
  const { value, max = 99, extraStyle } = field;
  const { add, remove } = usePictureUploads({ ...field, max });
  const [isHelpOpen, setHelpOpen] = useState(false);
  const pictures = value ?? [];

  return (
    <FieldRow isDetail={preview} {...field} value={undefined} inline={false} extraStyle={[extraStyle, style]}>
      <View style={styles.content}>
        <View style={[styles.pictures, containerStyle]}>
          {pictures.map((picture, index) => (
            <DeletableTile
              key={`${index}-${addressOf(picture)}`}
              src={thumbnailOf(addressOf(picture), imageSize)}
              size={imageSize}
              onPress={() => handlePreviewImage(pictures, index, '图片查看', preview ? undefined : remove)}
              onDelete={preview ? undefined : () => remove(index)}
              isNew={isNew}
              style={imageWrapperStyle}
            />
          ))}
          {!preview && pictures.length < max && (
            <TouchableOpacity
              style={imageWrapperStyle}
              onPress={() => (photoHelpView && !pictures.length ? setHelpOpen(true) : add())}
              accessibilityRole="button"
              accessibilityLabel="添加图片"
            >
              <Image source={isNew ? newCameraTile : cameraTile} style={{ width: imageSize, height: imageSize }} />
            </TouchableOpacity>
          )}
          {preview && !pictures.length && <Text>/</Text>}
        </View>
        {photoHelpView && !preview ? (
          <Text style={styles.help} onPress={() => setHelpOpen(true)} accessibilityRole="button">
            拍摄说明
          </Text>
        ) : null}
      </View>
      {photoHelpView ? (
        <VideoCaptureSheet
          visible={isHelpOpen}
          title={photoHelpTitle}
          centerView={photoHelpView}
          onClose={() => setHelpOpen(false)}
          onSave={() => {
            setHelpOpen(false);
            // An iPhone opens no camera while a sheet is still closing.
            setTimeout(add, closingTime());
          }}
        />
      ) : null}
    </FieldRow>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces.edge, paddingTop: spaces.s },
  help: { alignSelf: 'flex-start', paddingVertical: spaces.edge, fontSize: fontSizes.note, color: primaryColor },
});
