import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { showActionSheet } from '~/components/dialogs/ActionSheet';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useStable } from '~/components/hooks/useStable';
import { PagedListView } from '~/components/lists/PagedListView';
import { Text } from '~/components/text/Text';
import { PagedListStore } from '~/framework/PagedListStore';
import { push } from '~/navigation/navigate';
import { getMomentMessageList, type MomentMessage } from '~/services/SiteCircle/siteCircle';
import { useStores } from '~/stores/useStores';
import { primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, touchSize } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';
import { CommentItem } from './CommentItem';

/** What others have said about the person's moments: the unread messages, and on demand the earlier ones. */
export default observer(function CircleMessage() {
  const root = useStores();
  const { circleStore } = root;
  const [store] = useState(
    () =>
      new PagedListStore<MomentMessage, { readCount?: number }>(getMomentMessageList, root, () => ({ read: false }), {
        isNotif: true,
        dataKey: 'data',
        nextKey: 'nextSequenceId',
        sizeKey: 'size',
      }),
  );
  /** Those that were unread when the person asked for earlier ones; they stay on top. */
  const [remembered, setRemembered] = useState<readonly MomentMessage[]>([]);
  const [isCleared, setCleared] = useState(false);
  const isReadMode = store.params.read === true;
  const hasEarlier = !isReadMode && !isCleared && Boolean(store.restResult.readCount);

  const joined = (rows: readonly MomentMessage[]) => [
    ...remembered,
    ...rows.filter(({ id }) => !remembered.some((one) => one.id === id)),
  ];
  const showEarlier = () => {
    setRemembered(joined(store.list));
    quietly(store.getSearchList({ read: true }));
  };

  const markRead = async () => {
    const seen = isReadMode ? remembered : joined(store.list);
    if (seen.length) await circleStore.readAllMessage(seen.map(({ id }) => id));
  };
  const leave = useStable(() => quietly(markRead()));
  useEffect(() => () => leave(), [leave]);

  useHeaderButton(
    '清空',
    async () => {
      const choice = await showActionSheet({ options: ['清空消息', '取消'], destructiveIndex: 0, cancelIndex: 1 });
      if (choice !== 0) return;
      // The service may go on counting unread messages that are no more.
      await markRead();
      await circleStore.clearAllMessage();
      setRemembered([]);
      setCleared(true);
      quietly(circleStore.getMessageCount(), store.getSearchList({ read: false }));
    },
    { color: whiteColor },
  );

  return (
    <PagedListView
      store={store}
      checkFilter={joined}
      renderRow={({ item }) => (
        <CommentItem item={item} onPress={({ momentId }) => push('CircleDetail', { id: momentId })} />
      )}
      onRefresh={() => store.setParams({ read: false })}
      hasEmpty={!hasEarlier}
      emptyCode="content"
      emptyTitle="暂无消息"
      emptyProps={{ bold: true }}
      goesOn={hasEarlier}
      ListFooterComponent={
        hasEarlier && (
          <TouchableOpacity style={styles.earlier} onPress={showEarlier} accessibilityRole="button">
            <Text style={styles.earlierText}>查看更早的消息...</Text>
          </TouchableOpacity>
        )
      }
    />
  );
});

const styles = StyleSheet.create({
  earlier: { height: touchSize, alignItems: 'center', justifyContent: 'center' },
  earlierText: { fontSize: fontSizes.note, color: primaryColor },
});
