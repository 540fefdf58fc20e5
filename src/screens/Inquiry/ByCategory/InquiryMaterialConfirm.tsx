import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { FooterButton } from '~/components/controls/FooterButton';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Spacer } from '~/components/layout/Dividers';
import { EmptyView } from '~/components/states/EmptyView';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { failureOf } from '~/framework/loading';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { InquiryMaterial, InquirySubject } from '~/services/Inquiry/categoryInquiry';
import { useStores } from '~/stores/useStores';
import { dangerColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { isSameId } from '~/utils/ids';
import { ConfirmTable } from './ConfirmTable';
import { isUnconfirmed } from './isUnconfirmed';
import { NoticeBar } from './NoticeBar';
import { useEditTip } from './useEditTip';

const CONFIRMED = 3;

/** Checks the materials of each category before they go out to suppliers. */
export default function InquiryMaterialConfirm({ route: { params } }: ScreenProps<'InquiryMaterialConfirm'>) {
  const { inquiryStore: store } = useStores();
  const project = useFormProject(params);
  const { projectId } = project;
  const rounds = useRef(0);
  const lists = useLoaded(async () => {
    const [categories, unsorted] = await Promise.all([
      store.fetchConfirmCategory({ projectId }),
      store.fetchNoCategoryMaterials({ projectId }),
    ]);
    return { categories, unsorted: unsorted.length, round: ++rounds.current };
  });
  const { categories = [], unsorted = 0, round } = (lists.loading === 0 && lists.data) || {};
  const [chosenId, choose] = useState(params.inquirySubjectId);
  const category = categories.find((one) => isSameId(one.inquirySubjectId, chosenId)) ?? categories[0];
  const inquirySubjectId: string | undefined = category?.inquirySubjectId;
  // A material may have been moved into the category: its rows load anew after each round of the lists.
  const materials = useLoaded(
    async () => (inquirySubjectId ? store.fetchConfirmMaterials({ inquirySubjectId, projectId }) : []),
    [inquirySubjectId, round],
  );
  const [confirmed, setConfirmed] = useState<readonly InquiryMaterial[]>();
  const tip = useEditTip(Boolean(materials.data?.length), unsorted > 0);

  if (lists.loading !== 0) return <LoadState loading={lists.loading} onRefresh={lists.reload} />;

  const rows = failureOf(materials.loading) ? undefined : materials.data;
  const isWaiting = rows !== confirmed && rows?.some(isUnconfirmed);
  const save = async (material: InquiryMaterial) => {
    await store.fetchChangeSingleMaterial({ ...material, projectId, inquirySubjectName: category.inquirySubjectName });
    Toast.show('修改成功');
    materials.reload();
  };
  const confirmAll = async () => {
    await store.fetchInquiryMaterial({
      inquirySubjectId: category.inquirySubjectId,
      projectId,
      inquiryStatus: CONFIRMED,
    });
    Toast.show('确认成功');
    setConfirmed(rows);
  };

  return (
    <View style={styles.page}>
      {unsorted > 0 && (
        <NoticeBar action="去分类" onPress={() => push('NoCategoryMaterial', { ...project, onRefresh: lists.reload })}>
          <Text style={styles.categoryText}>
            未分类材料<Text style={styles.count}>{`数量${unsorted}`}</Text>，请完成分类
          </Text>
        </NoticeBar>
      )}
      {category ? (
        <View style={styles.panes}>
          <View style={styles.left}>
            <ScrollView>
              {categories.map((one) => (
                <Category key={one.inquirySubjectId} subject={one} isChosen={one === category} onPress={choose} />
              ))}
              <Spacer height={150} />
            </ScrollView>
          </View>
          <View style={styles.right}>
            {rows ? (
              <ConfirmTable rows={rows} anchor={tip.anchor} onSave={save} />
            ) : (
              <LoadState loading={materials.loading} onRefresh={materials.reload} />
            )}
          </View>
        </View>
      ) : (
        <EmptyView code="content" title="暂无数据" />
      )}
      {isWaiting && <FooterButton text="确认" onPress={confirmAll} />}
      {tip.bubble}
    </View>
  );
}

interface CategoryProps {
  subject: InquirySubject;
  isChosen: boolean;
  onPress: (id: string) => void;
}

const Category = ({ subject, isChosen, onPress }: CategoryProps) => (
  <TouchableOpacity
    style={[styles.category, isChosen && styles.chosen]}
    onPress={() => onPress(subject.inquirySubjectId)}
    accessibilityRole="tab"
    accessibilityState={{ selected: isChosen }}
  >
    <Text style={isChosen ? styles.chosenText : styles.categoryText}>
      {`${subject.inquirySubjectName ?? '-'}(${subject.countSize ?? 0})`}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  count: { fontSize: 14, color: dangerColor },
  panes: { flex: 1, flexDirection: 'row' },
  left: { flex: 4, backgroundColor: '#F5F6F8' },
  right: { flex: 11 },
  category: { minHeight: 52, justifyContent: 'center', padding: spaces.s },
  chosen: { backgroundColor: primaryColor },
  categoryText: { fontSize: 14 },
  chosenText: { fontSize: fontSizes.body, fontWeight: 'bold', color: whiteColor },
});
