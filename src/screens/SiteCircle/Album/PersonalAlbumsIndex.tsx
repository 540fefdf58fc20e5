import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '~/components/layout/Dividers';
import { PagedListView } from '~/components/lists/PagedListView';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { DinText } from '~/screens/SiteCircle/shared/DinText';
import { useStores } from '~/stores/useStores';
import { grayTextColor, normalColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { quietly } from '~/utils/quietly';
import { openPhoto } from './AlbumDayList';
import { photoPages } from './AlbumStore';
import { PhotoGrid } from './PhotoGrid';
import { PhotoPersonRow } from './PhotoPersonRow';
import { filtersOf } from './photoFilters';

/** The photos of one person, of the project and day that were chosen. */
export default function PersonalAlbumsIndex({ route }: ScreenProps<'PersonalAlbumsIndex'>) {
  const root = useStores();
  const { props: person } = route.params;
  const store = useMemo(() => {
    const { projectId, gmtCreate } = person;
    return photoPages(root, filtersOf({ userId: person.userId ?? undefined, projectId, gmtCreate }));
  }, [root, person]);

  return (
    <PagedListView
      store={store}
      rowKey="date"
      renderHeader={<PhotoPersonRow {...person} />}
      renderRow={({ item, last }) => (
        <>
          <View style={styles.group}>
            <View>
              <Text>
                <DinText isBold style={styles.day}>
                  {String(formatDate(item.date, 'DD') ?? '')}
                </DinText>
                <DinText style={styles.month}>{String(formatDate(item.date, 'MM月') ?? '')}</DinText>
              </Text>
              <Text style={styles.note}>{`${item.count ?? 0}张`}</Text>
            </View>
            <View style={styles.photos}>
              <PhotoGrid
                images={item.images}
                spaceBetween={5}
                onPress={(photo) => openPhoto(photo, () => quietly(store.refreshList()))}
              />
            </View>
          </View>
          {!last && <Divider />}
        </>
      )}
      emptyCode="machine"
      emptyTitle="暂无内容"
      emptyProps={{ bold: true }}
    />
  );
}

const styles = StyleSheet.create({
  group: { flexDirection: 'row', gap: spaces.edge, padding: spaces.edge, backgroundColor: whiteColor },
  day: { fontSize: 26, color: normalColor },
  month: { fontSize: fontSizes.note, color: normalColor },
  note: { fontSize: fontSizes.note, color: grayTextColor },
  photos: { flex: 1 },
});
