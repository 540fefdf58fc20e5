import HardHat from 'lucide-react-native/icons/hard-hat';
import Phone from 'lucide-react-native/icons/phone';
import { observer } from 'mobx-react-lite';
import { DeviceEventEmitter, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useDeviceEvent } from '~/components/hooks/useDeviceEvent';
import { Divider } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { DataList } from '~/components/lists/DataList';
import { withLoading } from '~/components/states/withLoading';
import { Text } from '~/components/text/Text';
import type { TailingFavoriteGroup, TailingItem } from '~/services/Tailings/tailing';
import { useStores } from '~/stores/useStores';
import { grayTextColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { dial } from '~/utils/dial';
import { quietly } from '~/utils/quietly';
import { TailingCard } from './TailingCard';

/** The tailings that the project keeps an eye on, by the project that has them. */
export default withLoading(
  ({ tailingStore }) => tailingStore.favoriteListLoading,
  ({ tailingStore }, _: object) => tailingStore.getTailingFavoriteList(),
)(
  observer(function TailingFavoriteList() {
    const { tailingStore } = useStores();
    useDeviceEvent('favoriteStateChange', () => quietly(tailingStore.getTailingFavoriteList()));
    return (
      <DataList
        data={tailingStore.favoriteList}
        emptyCode="content"
        emptyTitle="暂无收藏"
        renderRow={({ item }) => <FavoriteGroup group={item} />}
      />
    );
  }),
);

const tellLists = (item: TailingItem) => DeviceEventEmitter.emit('favoriteStateChange', item);

const FavoriteGroup = ({ group }: { group: TailingFavoriteGroup }) => (
  <View style={styles.card}>
    <Row style={styles.header}>
      <HardHat size={24} color={primaryColor} />
      <View style={styles.project}>
        <Text style={styles.name}>{group.projectName || '-'}</Text>
        {group.projectAddress ? <Text style={styles.address}>{group.projectAddress}</Text> : null}
      </View>
      <TouchableOpacity
        style={styles.phone}
        onPress={() => dial(group.contactPhone, '没有预留号码,请找相关负责人')}
        accessibilityRole="button"
        accessibilityLabel={`拨打${group.projectName ?? ''}电话`}
      >
        <Phone size={20} color={primaryColor} />
      </TouchableOpacity>
    </Row>
    {group.tailingsFavoriteVOS?.map((item, index) => (
      <View key={item.id}>
        {index > 0 && <Divider style={styles.rule} />}
        <TailingCard item={item} onChange={tellLists} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: { marginTop: spaces.edge, marginHorizontal: spaces.edge, borderRadius: 8, backgroundColor: whiteColor },
  header: { alignItems: 'center', gap: spaces.s, padding: spaces.edge, paddingBottom: 0 },
  project: { flex: 1, gap: spaces.xs },
  name: { fontSize: 18, fontWeight: 'bold', color: normalColor },
  address: { fontSize: fontSizes.note, color: grayTextColor },
  phone: {
    width: touchSize,
    height: touchSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: touchSize / 2,
    backgroundColor: '#E8F0FE',
  },
  rule: { width: 'auto', marginHorizontal: spaces.edge },
});
