import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Chevron } from '~/components/layout/Chevron';
import { RefreshList } from '~/components/lists/RefreshList';
import { Avatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { getMomentUserNotRectifier, type ProblemOwner } from '~/services/SiteCircle/siteCircle';
import { dangerColor, dividerColor, grayTextColor, normalColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** Who has problems to rectify, and how many. */
export default function CirclePersonTotal({ route }: ScreenProps<'CirclePersonTotal'>) {
  const { params } = route;
  const load = useLoaded(() => getMomentUserNotRectifier(params), params);
  useShownAgain(load.reload);

  const open = ({ rectifierId, recorderName }: ProblemOwner) => {
    if (!rectifierId) return;
    const queryType = [params.queryType, 'at_user'].filter(Boolean).join();
    push('CircleList', {
      title: `${recorderName ?? ''}未整改问题`,
      query: { ...params, targetUserId: rectifierId, status: 0, queryType },
    });
  };

  return (
    <RefreshList
      load={load}
      white
      data={load.data?.list}
      rowKey="rectifierId"
      renderHeader={
        <View style={styles.header}>
          <Text style={styles.total}>
            共剩余<Text style={styles.sum}> {load.data?.sum ?? 0} </Text>个未整改问题
          </Text>
          <Text style={styles.note}>明细如下</Text>
        </View>
      }
      renderRow={({ item }) => (
        <TouchableOpacity
          style={styles.row}
          disabled={!item.rectifierId}
          onPress={() => open(item)}
          accessibilityRole="button"
        >
          <Avatar isAvatar src={item.avatar} style={styles.avatar} />
          <View style={styles.fill}>
            <Text style={styles.name}>{item.recorderName || '-'}</Text>
            {item.positions?.length ? (
              <Text numberOfLines={2} style={styles.note}>
                {item.positions.join('，')}
              </Text>
            ) : null}
          </View>
          <Text style={styles.name}>{`${item.count ?? 0}个`}</Text>
          <Chevron />
        </TouchableOpacity>
      )}
    />
  );
}

const styles = StyleSheet.create({
  header: { padding: spaces.edge, gap: spaces.xs },
  total: { fontSize: fontSizes.title, fontWeight: 'bold', color: normalColor },
  sum: { color: dangerColor },
  note: { fontSize: fontSizes.note, color: grayTextColor },
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.edge,
    marginHorizontal: spaces.edge,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: dividerColor,
    backgroundColor: whiteColor,
  },
  avatar: { width: 40, height: 40 },
  fill: { flex: 1, gap: 2 },
  name: { fontSize: fontSizes.body, color: normalColor },
});
