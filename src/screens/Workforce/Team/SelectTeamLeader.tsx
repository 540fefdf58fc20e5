import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CheckBox } from '~/components/controls/CheckBox';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useSaving } from '~/components/hooks/useSaving';
import { DataList } from '~/components/lists/DataList';
import { Avatar } from '~/components/media/Avatar';
import { NoContentView } from '~/components/states/NoContentView';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** Chooses the leader of a team among those on the site. */
export default function SelectTeamLeader({ route: { params } }: ScreenProps<'SelectTeamLeader'>) {
  const { teamStore } = useStores();
  const { list, teamId, workerId, onSelect } = params;
  const [chosen, setChosen] = useState(() => list.find((member) => member.workerId === workerId));
  const save = useSaving();

  useHeaderButton('确定', () =>
    save({
      check: () => (chosen ? undefined : '您还没有勾选'),
      send: async () => chosen && (await teamStore.setTeamLeader(teamId, chosen.workerId)),
      done: '设置成功',
      onSaved: () => chosen && onSelect?.(chosen),
    }),
  );

  return (
    <DataList
      white
      data={list}
      rowKey="workerId"
      extraData={chosen}
      ListEmptyComponent={<NoContentView textTips="当前没有在场人数" />}
      renderRow={({ item }) => (
        <TouchableOpacity
          style={styles.row}
          onPress={() => setChosen(item)}
          accessibilityRole="radio"
          accessibilityState={{ checked: item === chosen }}
        >
          <Avatar isAvatar src={item.headPhoto} style={styles.avatar} />
          <View style={styles.names}>
            <Text style={styles.name}>{item.name || '-'}</Text>
            <Text style={styles.phone}>{item.phone || '-'}</Text>
          </View>
          <CheckBox checked={item === chosen} />
        </TouchableOpacity>
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 64,
    paddingHorizontal: spaces.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
    backgroundColor: whiteColor,
  },
  avatar: { width: 40, height: 40 },
  names: { flex: 1, marginHorizontal: spaces.edge },
  name: { fontSize: fontSizes.body },
  phone: { marginTop: 2, fontSize: fontSizes.note, color: grayTextColor },
});
