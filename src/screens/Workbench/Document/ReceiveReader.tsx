import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacer } from '~/components/layout/Dividers';
import { TabView } from '~/components/layout/TabView';
import { DataList } from '~/components/lists/DataList';
import type { RowInfo } from '~/components/lists/DataListRow';
import { Avatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { DocReader } from '~/services/Workbench/document';
import { dividerColor, normalColor, noteColor, whiteColor } from '~/theme/colors';
import { DINProBoldFont } from '~/theme/sizes';

/** Who has read a document, and who hasn't yet. */
export default function ReceiveReader({ route }: ScreenProps<'ReceiveReader'>) {
  const { readPerson, unreadPerson } = route.params.detail ?? {};
  const [page, setPage] = useState(0);
  const tabs = [
    { label: '已读', people: readPerson ?? [] },
    { label: '未读', people: unreadPerson ?? [] },
  ];
  return (
    <TabView
      style={styles.page}
      page={page}
      onChangeTab={({ i }) => setPage(i)}
      pages={tabs.map(({ label, people }, index) => {
        const color = index === page ? normalColor : noteColor;
        return {
          heading: (
            <Text style={{ color }}>
              <Text style={[styles.count, { color }]}>{people.length}</Text>人{label}
            </Text>
          ),
          content: (
            <DataList
              data={people}
              renderRow={readerRow}
              emptyCode="content"
              ListFooterComponent={<Spacer height={100} />}
            />
          ),
        };
      })}
    />
  );
}

const readerRow = ({ item, last }: RowInfo<DocReader>) => (
  <View style={[styles.row, !last && styles.line]}>
    <Avatar isAvatar src={item.avatar} style={styles.avatar} />
    <Text style={styles.name}>{item.orgName}</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { backgroundColor: whiteColor },
  count: { fontSize: 31, lineHeight: 36, fontFamily: DINProBoldFont },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginHorizontal: 16, paddingVertical: 10 },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: dividerColor },
  avatar: { width: 44, height: 44, borderRadius: 6 },
  name: { flex: 1, fontSize: 16 },
});
