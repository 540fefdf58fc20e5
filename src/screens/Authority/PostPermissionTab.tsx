import { observer } from 'mobx-react-lite';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { RefreshList, useListLoad } from '../../components/RefreshList';
import { Text } from '../../components/Text';
import { useStores } from '../../stores/useStores';
import { whiteColor } from '../../theme/colors';
import { fontSizes, spaces } from '../../theme/sizes';
import { CaptionedText } from './CaptionedText';

interface PostPermissionTabProps {
  projectId?: string;
  /** The posts load again when it changes. */
  tabIndex: number;
}

/** What each post of the project permits. */
export const PostPermissionTab = observer(function PostPermissionTab({ projectId, tabIndex }: PostPermissionTabProps) {
  const { permissionManagerStore } = useStores();
  const load = useListLoad(
    useCallback(() => permissionManagerStore.getPositionList({ projectId }), [permissionManagerStore, projectId]),
  );
  const { refresh } = load;

  useEffect(() => {
    if (tabIndex) refresh();
  }, [tabIndex, refresh]);

  return (
    <RefreshList
      load={load}
      data={permissionManagerStore.positionList}
      contentContainerStyle={styles.list}
      renderRow={({ item }) => (
        <View style={styles.card}>
          <Text style={styles.name}>{item.positionName}</Text>
          <CaptionedText caption="该职位权限：" text={item.moduleNames} emptyCaption="暂未分配权限" />
        </View>
      )}
    />
  );
});

const styles = StyleSheet.create({
  list: { padding: spaces.edge, gap: spaces.s },
  card: { padding: spaces.m, gap: spaces.s, borderRadius: 8, backgroundColor: whiteColor },
  name: { fontSize: fontSizes.title, fontWeight: 'bold' },
});
