/*
 * Lists the saved drafts, opens or deletes them, and begins a new visit by taking its photo. The
 * page store is shared by these paths: deleting a draft refreshes it here, and the form gets the
 * same refresh as a route param to call once it has saved. A draft is opened by its id alone, so
 * the form loads its own data and doesn't rely on the row.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useHere } from '~/components/hooks/useHere';
import { PagedListView } from '~/components/lists/PagedListView';
import { SwipeRow } from '~/components/lists/SwipeRow';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import type { VisitRecord } from '~/services/ClockIn/visit';
import { useStores } from '~/stores/useStores';
import { newBackgroundColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { Toast } from '~/utils/feedback';
import { quietly } from '~/utils/quietly';
import { takeVisitPhoto } from './takeVisitPhoto';
import { VisitDraftStatus } from './VisitDraftStatus';

/** The visits that the person has begun to write down, and the way to a new one. */
export default function VisitDraftListScreen() {
  const { visitStore } = useStores();
  // The initializer's first result is kept, so the refresh below and the list work on the same
  // page store.
  const [store] = useState(visitStore.getVisitDraftListPageStore);
  const here = useHere();
  const onRefresh = () => quietly(store.refreshList());

  const begin = async () => {
    const photo = await here(takeVisitPhoto());
    // Without a photo no visit is begun, and the list stays as it is.
    if (!photo) return;
    // The begin time is taken when the form is pushed, that is, after the photo has been dealt
    // with, and goes along with the picture's addresses for the form to build its first photos
    // from.
    push('VisitDraft', {
      status: VisitDraftStatus.NEW,
      newUploadedImages: photo.urls,
      beginTime: Date.now(),
      onRefresh,
    });
  };
  const remove = async ({ id }: VisitRecord) => {
    // Awaited before the rest: if the deletion is refused, the error leaves the function here, and
    // neither the message of success nor the refresh follows.
    await visitStore.deleteVisitDraft({ id: id as string });
    Toast.show('删除成功');
    onRefresh();
  };

  return (
    <View style={styles.page}>
      <PagedListView
        store={store}
        emptyTitle="暂无草稿"
        renderRow={({ item, index }) => (
          <VisitDraftRow data={item} index={index} onRefresh={onRefresh} onDelete={remove} />
        )}
      />
      <FooterButton text="新建拜访记录" onPress={begin} />
    </View>
  );
}

interface VisitDraftRowProps {
  data: VisitRecord;
  /**
   * Decides the outer margin only: the first row also has space above it, the others just below.
   */
  index: number;
  onRefresh: () => void;
  onDelete: (row: VisitRecord) => unknown;
}

/**
 * The swipe action hands the whole record to onDelete, while a press passes on the id and the
 * refresh. The row needs a background of its own, since it lies on a page of another colour.
 */
const VisitDraftRow = ({ data, index, onRefresh, onDelete }: VisitDraftRowProps) => (
  <View style={index === 0 ? styles.first : styles.next}>
    <SwipeRow actions={[{ text: '删除', onPress: () => onDelete(data) }]}>
      <TouchableOpacity
        style={styles.row}
        activeOpacity={0.8}
        onPress={() => push('VisitDraft', { status: VisitDraftStatus.EDIT, id: data.id as string, onRefresh })}
        accessibilityRole="button"
      >
        <Text style={styles.company}>拜访公司：{data.visitCompanyName || '-'}</Text>
        <Text note>拜访日期：{data.visitDate ? String(formatDate(data.visitDate, 'YYYY-MM-DD HH:mm:ss')) : '-'}</Text>
      </TouchableOpacity>
    </SwipeRow>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  first: { marginVertical: spaces.s },
  next: { marginBottom: spaces.s },
  row: { gap: spaces.xs, padding: spaces.m, backgroundColor: whiteColor },
  company: { fontSize: fontSizes.body, fontWeight: 'bold' },
});
