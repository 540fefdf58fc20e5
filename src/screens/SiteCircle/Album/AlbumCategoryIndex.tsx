import ImagesIcon from 'lucide-react-native/icons/images';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Chevron } from '~/components/layout/Chevron';
import { Divider, SectionGap } from '~/components/layout/Dividers';
import { RefreshList } from '~/components/lists/RefreshList';
import { IconTile } from '~/components/media/IconTile';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import { getStatisticalCategory } from '~/services/SiteCircle/album';
import { grayTextColor, normalColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** The watermarks under which there are photos. */
export default function AlbumCategoryIndex() {
  const load = useLoaded(getStatisticalCategory);
  useShownAgain(load.reload);
  return (
    <RefreshList
      load={load}
      data={load.data}
      renderRow={({ item }) => {
        const isOwn = item.watermarkType === 'my';
        return (
          <View>
            {isOwn && <SectionGap />}
            <TouchableOpacity
              style={styles.row}
              onPress={() => push('AlbumIndex', { props: item })}
              accessibilityRole="button"
            >
              <IconTile icon={ImagesIcon} size={40} />
              <Text numberOfLines={2} style={styles.title}>
                {item.title || '-'}
              </Text>
              <Text style={styles.count}>{`${item.count ?? 0}张`}</Text>
              <Chevron />
            </TouchableOpacity>
            {!isOwn && <Divider />}
          </View>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.edge,
    paddingHorizontal: spaces.edge,
    backgroundColor: whiteColor,
  },
  title: { flex: 1, fontSize: fontSizes.body, color: normalColor },
  count: { fontSize: fontSizes.note, color: grayTextColor },
});
