import { ScrollView, StyleSheet, View } from 'react-native';
import { ActionBar } from '~/components/controls/ActionBar';
import { PureDetailRow } from '~/components/form/fields/DetailRow';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { AttachmentSection } from '~/components/media/AttachmentList';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { normalColor, whiteColor } from '~/theme/colors';
import { costOf, durationOf, wordsOf } from './adjustments';

export default function ContactSheetDetail({ route }: ScreenProps<'ContactSheetDetail'>) {
  const { id, onRefresh } = route.params;
  const { contactStore } = useStores();
  const { data: sheet = {}, loading, reload } = useLoaded(() => contactStore.fetchContactDetail({ id }), id);
  const save = useSaving();

  const remove = () =>
    save({
      question: '是否确认删除?',
      isDanger: true,
      send: () => contactStore.fetchDeleteContact({ id }),
      done: '删除成功',
      onSaved: onRefresh,
    });
  const showChange = () => {
    reload();
    onRefresh?.();
  };

  return (
    <>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(sheet)}>
        {() => (
          <>
            <ScrollView>
              <View style={styles.card}>
                <PureDetailRow label="联系单编号" value={sheet.contactNo} />
                <PureDetailRow label="发起人" value={sheet.promoter} />
                <PureDetailRow label="联系时间" value={sheet.contactTime} />
                <PureDetailRow label="选择状态" value={sheet.statusText} />
                <PureDetailRow label="费用调整" value={wordsOf(costOf(sheet), ' ')} />
                <PureDetailRow label="工期调整" value={wordsOf(durationOf(sheet), ' ')} />
              </View>
              <View style={styles.card}>
                <AttachmentSection
                  label="联系单"
                  value={sheet.accessories}
                  style={styles.files}
                  labelsStyle={styles.label}
                />
              </View>
            </ScrollView>
            <ActionBar
              actions={[
                { text: '删除', isDanger: true, onPress: remove },
                { text: '编辑', onPress: () => navigate('ContactCreate', { id, onRefresh: showChange }) },
              ]}
            />
          </>
        )}
      </LoadState>
    </>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 10, paddingHorizontal: 12, backgroundColor: whiteColor },
  files: { paddingTop: 16 },
  label: { color: normalColor },
});
