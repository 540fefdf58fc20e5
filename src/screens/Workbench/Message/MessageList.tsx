import { useEffect, useState } from 'react';
import { AppState, StyleSheet, TouchableOpacity, View } from 'react-native';
import { ConfirmDialog } from '~/components/dialogs/ConfirmDialog';
import { useDeviceEvent } from '~/components/hooks/useDeviceEvent';
import { useStable } from '~/components/hooks/useStable';
import { Chevron } from '~/components/layout/Chevron';
import type { RowInfo } from '~/components/lists/DataListRow';
import { PagedListView } from '~/components/lists/PagedListView';
import { IconTile } from '~/components/media/IconTile';
import { Text } from '~/components/text/Text';
import { UnreadDot } from '~/components/text/UnreadBadge';
import type { MessageRecord } from '~/services/Workbench/message';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor, newBackgroundColor, normalColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { quietly } from '~/utils/quietly';
import { messageTypeOf } from './messageTypes';

interface MessageListProps {
  read?: boolean;
  /** The list starts over whenever this changes. */
  diffFactor: number;
  companyId?: string;
  /** A list that isn't shown loads when it is. */
  isShown: boolean;
  /** A message was marked as read. */
  onRefresh: () => void;
}

export function MessageList({ read, diffFactor, companyId, isShown, onRefresh }: MessageListProps) {
  const { notificationStore, redirect } = useStores();
  const [store] = useState(() => notificationStore.getMessagePageStore(read));
  const [readMsgIds, setReadMsgIds] = useState<readonly unknown[]>([]);
  const [pcOnly, setPcOnly] = useState<{ title: string; content: string }>();
  const refresh = useStable(() => isShown && quietly(store.refreshList()));

  useDeviceEvent('messageWillAppear', (payload) => {
    if (payload === 'refreshMessageList') refresh();
  });
  useEffect(() => {
    let before = AppState.currentState;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active' && before !== 'active') refresh();
      before = state;
    });
    return () => subscription.remove();
  }, [refresh]);

  const markRead = async ({ sequenceId }: MessageRecord) => {
    setReadMsgIds((ids) => [...ids, sequenceId]);
    await notificationStore.fetchMakeMsgRead(sequenceId);
    onRefresh();
    quietly(store.refreshList(), notificationStore.getRedCount());
  };

  const renderRow = ({ item }: RowInfo<MessageRecord>) => {
    const { attributes, content, gmtCreate } = item.message ?? {};
    if (!attributes?.poster) return null;
    const { name, icon, color, textColor } = messageTypeOf(attributes.poster);
    const isUnread = !item.read && !readMsgIds.includes(item.sequenceId);
    const open = () => {
      if (content?.scheme) redirect(content.scheme);
      else setPcOnly({ title: name, content: `${content?.title ?? ''},请在Vorrim电脑端进行处理` });
      if (isUnread) quietly(markRead(item));
    };
    return (
      <TouchableOpacity style={styles.card} onPress={open} accessibilityRole="button">
        <View style={styles.line}>
          <IconTile icon={icon} size={28} color={textColor} ground={color} />
          <Text style={styles.type}>{name}</Text>
          {isUnread && <UnreadDot />}
          <Text style={styles.time}>{String(formatDate(gmtCreate, 'YYYY-MM-DD HH:mm') ?? '')}</Text>
        </View>
        <Text style={styles.title} numberOfLines={1}>
          {content?.title}
        </Text>
        <View style={[styles.line, styles.foot]}>
          <Text style={styles.more}>查看详情</Text>
          <Chevron />
        </View>
      </TouchableOpacity>
    );
  };

  return (
    <View style={styles.list}>
      <PagedListView
        store={store}
        params={{ companyId, diffFactor }}
        frozen={!isShown}
        rowKey="sequenceId"
        renderRow={renderRow}
      />
      {pcOnly && <ConfirmDialog visible {...pcOnly} onlyText="我知道了" onOnlyClick={() => setPcOnly(undefined)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: newBackgroundColor },
  card: {
    gap: 10,
    marginTop: 8,
    marginHorizontal: spaces.edge,
    padding: 12,
    borderRadius: 8,
    backgroundColor: whiteColor,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  type: { fontSize: 15, fontWeight: 'bold' },
  time: { marginLeft: 'auto', fontSize: 12, color: grayTextColor },
  title: { fontSize: 15, color: normalColor },
  foot: { paddingTop: 10, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: dividerColor },
  more: { flex: 1, fontSize: 13, color: grayTextColor },
});
