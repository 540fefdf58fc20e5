import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '~/components/controls/Button';
import { SlideModal } from '~/components/dialogs/SlideModal';
import { HeaderBackButton } from '~/components/headers/HeaderBackButton';
import { useFollowing } from '~/components/hooks/useFollowing';
import { useRunning } from '~/components/hooks/useRunning';
import { Row } from '~/components/layout/Row';
import { DataList } from '~/components/lists/DataList';
import { Avatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import type { WorkerRecord } from '~/services/Workforce/worker';
import { backgroundColor, dividerColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { WorkerRow } from './WorkerRow';

interface SelectedWorkersBarProps<Worker> {
  /** The ticked workers. */
  data: readonly Worker[];
  onConfirm: () => unknown;
  /** Gets those who are still ticked after the person has gone through them. */
  onSelectConfirm: (workers: Worker[]) => void;
  confirmText?: string;
}

/** The foot of a choice of workers: how many there are, and the way to look through them. */
export function SelectedWorkersBar<Worker extends WorkerRecord>({
  data,
  onConfirm,
  onSelectConfirm,
  confirmText = '确定',
}: SelectedWorkersBarProps<Worker>) {
  const [isOpen, setOpen] = useState(false);
  const [, run] = useRunning();
  return (
    <SafeAreaView edges={['bottom']} style={styles.ground}>
      <Row style={styles.bar}>
        {data.length > 0 && (
          <TouchableOpacity
            style={styles.avatars}
            onPress={() => setOpen(true)}
            accessibilityRole="button"
            accessibilityLabel="查看已选择的工人"
          >
            {data.slice(0, 4).map(({ baseId, headPhoto }) => (
              <Avatar key={baseId} isAvatar small src={headPhoto} style={styles.avatar} />
            ))}
          </TouchableOpacity>
        )}
        <Text style={styles.count}>{`已选择:${data.length}人`}</Text>
        <Button primary onPress={() => void run(onConfirm)} style={styles.confirm}>
          {confirmText}
        </Button>
      </Row>
      <SlideModal visible={isOpen} animationType="slide" onRequestClose={() => setOpen(false)}>
        <Selection data={data} onClose={() => setOpen(false)} onConfirm={onSelectConfirm} />
      </SlideModal>
    </SafeAreaView>
  );
}

interface SelectionProps<Worker> {
  data: readonly Worker[];
  onClose: () => void;
  onConfirm: (workers: Worker[]) => void;
}

/** All who are ticked; nothing is taken back before it is confirmed. */
function Selection<Worker extends WorkerRecord>({ data, onClose, onConfirm }: SelectionProps<Worker>) {
  const [unticked, setUnticked] = useFollowing(data, () => new Set<string>());
  const toggle = ({ baseId }: Worker) => {
    const next = new Set(unticked);
    if (!next.delete(baseId)) next.add(baseId);
    setUnticked(next);
  };
  const confirm = () => {
    onConfirm(data.filter(({ baseId }) => !unticked.has(baseId)));
    onClose();
  };
  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.page}>
      <Row style={styles.header}>
        <View style={styles.back}>
          <HeaderBackButton canGoBack onPress={onClose} />
        </View>
        <Text style={styles.title}>已选择</Text>
        <Button primary onPress={confirm} style={styles.confirm}>
          确定
        </Button>
      </Row>
      <DataList
        white
        data={data}
        rowKey="baseId"
        extraData={unticked}
        renderRow={({ item, last }) => (
          <WorkerRow data={item} last={last} hasChecked checked={!unticked.has(item.baseId)} onPress={toggle} />
        )}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: whiteColor, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: dividerColor },
  bar: { alignItems: 'center', minHeight: 60, paddingHorizontal: spaces.m },
  avatars: { flexDirection: 'row', minHeight: touchSize, alignItems: 'center' },
  avatar: { marginRight: spaces.xs },
  count: { flex: 1, marginLeft: spaces.xs, fontSize: fontSizes.body },
  confirm: { paddingHorizontal: spaces.l, alignSelf: 'center' },
  page: { flex: 1, backgroundColor },
  header: { alignItems: 'center', height: 56, paddingRight: spaces.edge, backgroundColor: whiteColor },
  back: { height: touchSize },
  title: { flex: 1, fontSize: fontSizes.title, fontWeight: 'bold', textAlign: 'center' },
});
