import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useStable } from '~/components/hooks/useStable';
import { PagedListView } from '~/components/lists/PagedListView';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import type { PhotoDayGroup, WatermarkPhoto } from '~/services/SiteCircle/album';
import { normalColor, noteColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';
import type { AlbumStore } from './AlbumStore';
import { PhotoGrid } from './PhotoGrid';

interface AlbumDayListProps {
  album: AlbumStore;
  /** Taps choose photos instead of opening them. */
  isEditStatus: boolean;
}

/** The photos of an album, day by day. */
export const AlbumDayList = observer(function AlbumDayList({ album, isEditStatus }: AlbumDayListProps) {
  const store = album.albumPageStore;
  const press = useStable((photo: WatermarkPhoto) => {
    if (isEditStatus) album.setSelectedList(photo.key);
    else openPhoto(photo, () => quietly(store.refreshList()));
  });
  const isSelected = useStable((key: string) => album.isSelected(key)) as (key: string) => boolean;
  const renderRow = useStable(({ item }: { item: PhotoDayGroup }) => (
    <View style={styles.group}>
      <Text style={styles.heading}>
        {item.date || '-'}
        <Text style={styles.bar}> | </Text>
        {`${item.count ?? 0} 张`}
      </Text>
      <PhotoGrid
        hasName
        images={item.images}
        spaceBetween={8}
        isSelected={isEditStatus ? isSelected : undefined}
        onPress={press}
      />
    </View>
  ));
  return (
    <PagedListView
      store={store}
      rowKey="date"
      extraData={isEditStatus}
      renderRow={renderRow}
      emptyCode="machine"
      emptyTitle="暂无内容"
      emptyProps={{ bold: true }}
      ListFooterComponent={<View style={styles.foot} />}
    />
  );
});

export const openPhoto = (photo: WatermarkPhoto, onRefresh: () => void) =>
  push('WaterPicturePreView', { data: { ...photo, imageUrl: photo.url ?? undefined }, onRefresh });

const styles = StyleSheet.create({
  group: { padding: spaces.edge, gap: spaces.s, backgroundColor: whiteColor },
  heading: { fontSize: fontSizes.title, fontWeight: 'bold', color: normalColor },
  bar: { fontWeight: 'normal', color: noteColor },
  foot: { height: 120 },
});
