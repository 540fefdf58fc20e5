import { useRef } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { type PagedListHandle, PagedListView } from '~/components/lists/PagedListView';
import { FormatStatus } from '~/components/text/FormatStatus';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { DeclarationHistoryRow } from '~/services/WorkingHours/subitem';
import { useStores } from '~/stores/useStores';
import { dividerColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface DeclarationListProps {
  params: { subitemId?: string; status?: string | number; name?: string };
}

/** Declarations with the state of their approval. */
export function DeclarationList({ params }: DeclarationListProps) {
  const { projectSubitems } = useStores();
  const list = useRef<PagedListHandle>(null);
  // An approval may have been decided meanwhile.
  useShownAgain(() => list.current?.handleRefresh());
  return (
    <PagedListView
      ref={list}
      store={projectSubitems.declareHistoryStore}
      params={params}
      emptyCode="content"
      emptyTitle="暂无申报历史"
      renderRow={({ item }) => <DeclarationRow declaration={item} />}
    />
  );
}

const DeclarationRow = ({ declaration }: { declaration: DeclarationHistoryRow }) => {
  const { declareName, approvalState, approvalStateText, processId } = declaration;
  return (
    <TouchableOpacity
      style={styles.row}
      disabled={!processId}
      onPress={() => processId && navigate('ApprovalDetail', { processId })}
      accessibilityRole="button"
    >
      <Text style={styles.name}>{declareName || '-'}</Text>
      <FormatStatus types="approvalStates" type={approvalState} style={styles.state}>
        {approvalStateText}
      </FormatStatus>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingHorizontal: spaces.m,
    paddingVertical: spaces.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
    backgroundColor: whiteColor,
  },
  name: { flex: 1, marginRight: spaces.edge },
  state: { fontSize: fontSizes.note },
});
