import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { PagedListStore } from '~/framework/PagedListStore';
import { primaryColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { Button } from '../controls/Button';
import { Text } from '../text/Text';

interface PagingFooterProps {
  store: PagedListStore;
  onMore: () => void;
  goesOn?: boolean;
  /** The caller's own footer. */
  children?: ReactNode;
}

/** Tells below the rows whether there are more. */
export const PagingFooter = observer(function PagingFooter({ children, ...paging }: PagingFooterProps) {
  const { CONFIG, total, pageCount } = paging.store;
  const hasPages = pageCount > 0 && (CONFIG.isNotif || total > 0);
  return (
    <>
      {hasPages && (
        <View style={styles.footer}>
          <PagingState {...paging} />
        </View>
      )}
      {children}
    </>
  );
});

const PagingState = observer(function PagingState({ store, onMore, goesOn }: PagingFooterProps) {
  const { listLoading, pageCount, params } = store;
  if (listLoading === 1) {
    return (
      <>
        <ActivityIndicator size="small" color={primaryColor} />
        <Text gray>加载中</Text>
      </>
    );
  }
  if ((params.curPage ?? 0) >= pageCount) return goesOn ? null : <Text gray>没有更多了</Text>;
  return (
    <Button transparent onPress={onMore}>
      加载更多
    </Button>
  );
});

const styles = StyleSheet.create({
  // One height in all states: a list that grows under the finger would ask for the next page again.
  footer: { height: touchSize, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
