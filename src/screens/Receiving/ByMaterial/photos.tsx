import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import cameraTile from '~/assets/ic_default_photo.png';
import { FieldRow } from '~/components/form/FieldRow';
import { useRunning } from '~/components/hooks/useRunning';
import { DeletableTile } from '~/components/media/DeletableTile';
import { thumbnailOf } from '~/components/media/PictureTile';
import { handlePreviewImage } from '~/components/media/previews';
import { Text } from '~/components/text/Text';
import { takeDeliveryPhoto } from '~/screens/Receiving/shared/takeDeliveryPhoto';
import { ReceiptImageType, type ReceivingOrderItem } from '~/services/Receiving/receiving';
import { grayTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import type { OrderEditor } from './OrderEditor';
import { freePhotos, MOST_PHOTOS, typedPhotos, withPhotos } from './rules';

const SIZE = 60;
const MOST_DOCUMENTS = 99;
const labels: Record<number, string | undefined> = ReceiptImageType;

const without = (urls: readonly string[], deleted: string) => urls.filter((url) => url !== deleted);

/** The photos of the delivery's papers. */
export const DocumentPhotos = observer(function DocumentPhotos(props: { editor: OrderEditor; isEditable: boolean }) {
  const { editor, isEditable } = props;
  const urls = editor.uploadedImages;
  return (
    <FieldRow label="单据照片" inline={false}>
      <View style={styles.tiles}>
        {urls.map((url, index) => (
          <Photo
            key={index}
            url={url}
            among={urls}
            onDelete={isEditable ? () => editor.setImages(without(urls, url)) : undefined}
          />
        ))}
        {isEditable && urls.length < MOST_DOCUMENTS && (
          <AddTile name="单据照片" onTaken={(taken) => editor.setImages([...editor.uploadedImages, ...taken])} />
        )}
        {!isEditable && !urls.length && <Text>-</Text>}
      </View>
    </FieldRow>
  );
});

interface MaterialPhotoPickerProps {
  item: ReceivingOrderItem;
  /** The types of which the project wants one photo each. */
  types: readonly number[];
  change: (edit: (now: ReceivingOrderItem) => ReceivingOrderItem) => void;
}

export function MaterialPhotoPicker({ item, types, change }: MaterialPhotoPickerProps) {
  const free = freePhotos(item);
  const all = labelledPhotos(item).map(({ url }) => url);
  const setTyped = (receiptImageType: number, urls: readonly string[]) =>
    change((now) => {
      const others = typedPhotos(now).filter((photo) => photo.receiptImageType !== receiptImageType);
      return withPhotos(now, { typed: [...others, ...urls.map((imageUrl) => ({ receiptImageType, imageUrl }))] });
    });
  const changeFree = (edit: (urls: readonly string[]) => readonly string[]) =>
    change((now) => withPhotos(now, { free: edit(freePhotos(now)) }));

  return (
    <View style={styles.tiles}>
      {types.map((type) => {
        const photo = typedPhotos(item).find(({ receiptImageType }) => receiptImageType === type);
        return (
          <Labelled key={type} label={labels[type]}>
            {photo ? (
              <Photo url={photo.imageUrl ?? ''} among={all} onDelete={() => setTyped(type, [])} />
            ) : (
              <AddTile name={labels[type]} onTaken={(taken) => setTyped(type, taken)} />
            )}
          </Labelled>
        );
      })}
      {free.map((url, index) => (
        <Photo key={index} url={url} among={all} onDelete={() => changeFree((urls) => without(urls, url))} />
      ))}
      {types.length + free.length < MOST_PHOTOS && (
        <AddTile name="材料照片" onTaken={(taken) => changeFree((urls) => [...urls, ...taken])} />
      )}
    </View>
  );
}

export function ReceivingMaterialPhotos({ item }: { item: ReceivingOrderItem }) {
  const photos = labelledPhotos(item);
  if (!photos.length) return null;
  return (
    <View style={styles.tiles}>
      {photos.map(({ url, label }, index) => (
        <Labelled key={index} label={label}>
          <Photo url={url} among={photos.map((photo) => photo.url)} />
        </Labelled>
      ))}
    </View>
  );
}

const labelledPhotos = ({ imageList }: ReceivingOrderItem) =>
  (imageList ?? []).flatMap(({ receiptImageType, imageUrl, imageUrls }) =>
    (imageUrl ? [imageUrl] : (imageUrls ?? [])).map((url) => ({ url, label: labels[receiptImageType] })),
  );

const Labelled = ({ label, children }: { label?: string; children: ReactNode }) => (
  <View style={styles.labelled}>
    {children}
    {label ? <Text style={styles.label}>{label}</Text> : null}
  </View>
);

const Photo = ({ url, among, onDelete }: { url: string; among: readonly string[]; onDelete?: () => void }) => (
  <DeletableTile
    src={thumbnailOf(url, SIZE)}
    size={SIZE}
    onPress={() => handlePreviewImage(among, Math.max(0, among.indexOf(url)))}
    onDelete={onDelete}
  />
);

function AddTile({ name = '照片', onTaken }: { name?: string; onTaken: (urls: readonly string[]) => void }) {
  const [, run] = useRunning();
  const take = async () => {
    const photo = await takeDeliveryPhoto();
    if (photo) onTaken(photo.watermarked);
  };
  return (
    <TouchableOpacity onPress={() => void run(take)} accessibilityRole="button" accessibilityLabel={`拍摄${name}`}>
      <Image source={cameraTile} style={styles.tile} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tiles: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', gap: spaces.edge, paddingTop: spaces.s },
  tile: { width: SIZE, height: SIZE },
  labelled: { alignItems: 'center', gap: spaces.xs },
  label: { fontSize: fontSizes.small, color: grayTextColor },
});
