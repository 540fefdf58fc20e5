import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Divider, Spacer } from '~/components/layout/Dividers';
import { RefreshList } from '~/components/lists/RefreshList';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { OverviewNode } from '~/services/Organization/authority';
import { useStores } from '~/stores/useStores';
import { noteColor, whiteColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';
import { OverviewGroup } from './OverviewGroup';

/** Every function of the project with the people who hold it. */
export default function PermissionsOverview({ route }: ScreenProps<'PermissionsOverview'>) {
  const { permissionManagerStore } = useStores();
  const { projectId } = useFormProject(route.params);
  // A reload brings other nodes, and with them everything unfolded.
  const [folded, setFolded] = useState<ReadonlySet<OverviewNode>>(new Set());
  const load = useLoaded(() => permissionManagerStore.getPermissionsOverview({ projectId }), projectId);
  const toggle = (node: OverviewNode) => {
    const next = new Set(folded);
    if (!next.delete(node)) next.add(node);
    setFolded(next);
  };

  return (
    <>
      <Spacer height={12} />
      <View style={styles.header}>
        <Text style={styles.caption}>功能权限</Text>
        <Text style={[styles.caption, styles.people]}>已分配人员</Text>
      </View>
      <Divider />
      <RefreshList
        load={load}
        data={load.data}
        extraData={folded}
        renderRow={({ item }) => <OverviewGroup node={item} folded={folded} onToggle={toggle} />}
        ListFooterComponent={<Spacer height={120} />}
      />
    </>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', height: 43, paddingLeft: 16, backgroundColor: whiteColor },
  caption: { fontSize: fontSizes.body, color: noteColor },
  people: { marginLeft: 89 },
});
