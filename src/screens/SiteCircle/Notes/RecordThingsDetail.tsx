import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import DetailRow from '~/components/form/fields/DetailRow';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { ImageView } from '~/components/media/ImageView';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { getNotepadDetail } from '~/services/SiteCircle/notepad';
import { useStores } from '~/stores/useStores';
import { normalColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { ReminderSummary } from './ReminderSummary';

/** A note with its reminder. */
export default function RecordThingsDetail({ route }: ScreenProps<'RecordThingsDetail'>) {
  const { id } = route.params;
  const { recordThingsStore } = useStores();
  const { data: note, isLoaded, loading, reload } = useLoaded(() => getNotepadDetail(id), id);
  const [isFinished, setFinished] = useState(false);
  useShownAgain(reload);
  useHeaderButton(note?.id && '编辑', () => push('RecordThingsEdit', { id }));

  if (!isLoaded || !note || isEmptyRecord(note)) {
    return <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(note)} />;
  }
  const finish = async () => {
    await recordThingsStore.finishNotepad(id);
    setFinished(true);
    Toast.show('事情已完成');
    await reload();
  };
  const isDone = isFinished || note.status === 1;
  return (
    <>
      <ScrollView style={styles.page}>
        <View style={styles.note}>
          {note.localContent ? <Text style={styles.content}>{note.localContent}</Text> : null}
          <ImageView imageUrls={note.localPhotos} imageSpace={10} />
        </View>
        <View style={styles.rows}>
          <DetailRow label="完成日期" value={note.completeDate || undefined} />
          <DetailRow label="创建时间" value={note.recordTime || undefined} />
          <ReminderSummary initialValue={note} />
        </View>
      </ScrollView>
      <FooterButton text={isDone ? '已完成' : '完成'} disabled={isDone} onPress={finish} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  note: { gap: spaces.edge, padding: spaces.edge, backgroundColor: whiteColor },
  content: { fontSize: fontSizes.title, lineHeight: 26, color: normalColor },
  rows: { marginTop: spaces.s, paddingHorizontal: spaces.edge, backgroundColor: whiteColor },
});
