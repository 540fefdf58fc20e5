import { ScrollView, StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { RoundedCard } from '~/screens/Diary/shared/RoundedCard';
import { useStores } from '~/stores/useStores';
import { newBackgroundColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { confirm } from '~/utils/feedback';
import { DiaryPaper } from './DiaryPaper';

/** What one recorder wrote of a day. */
export default function DiaryPersonalDetail({ route: { key, params } }: ScreenProps<'DiaryPersonalDetail'>) {
  const { id, recorderId, projectId, date, onRefresh } = params;
  const query = { id, recorderId, projectId, date };
  const { diaryStore } = useStores();
  const { data: diary, loading, isLoaded, reload } = useLoaded(() => diaryStore.fetchDiaryPersonalDetail(query), query);
  if (!isLoaded || !diary || isEmptyRecord(diary)) return <LoadState loading={loading} onRefresh={reload} isGone />;

  const edit = async () => {
    await confirm('每篇日志仅可修改 1次，请确认是否修改？', '提示', { confirm: '修改' });
    replaceScreen(key, 'DiaryCreateOrEdit', {
      id: diary.id ?? id,
      projectId: diary.projectId ?? projectId,
      projectName: diary.projectName ?? undefined,
      date: diary.date ?? date,
      onRefresh,
    });
  };
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.list}>
        <RoundedCard style={styles.card}>
          <DiaryPaper diary={{ ...diary, id: diary.id ?? id, projectId: diary.projectId ?? projectId }} />
        </RoundedCard>
      </ScrollView>
      {diary.isEdit === 1 && <FooterButton text="修改" onPress={edit} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  list: { padding: spaces.edge },
  card: { padding: spaces.edge },
});
