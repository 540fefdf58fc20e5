import { StyleSheet } from 'react-native';
import picture from '~/assets/empty/pic_default_schedule.png';
import { EmptyView } from '~/components/states/EmptyView';
import { normalColor, noteColor, whiteColor } from '~/theme/colors';

/** Stands where a project has no plan to see. */
export const NoSchedule = () => (
  <EmptyView
    source={picture}
    imgStyle={styles.picture}
    title="暂无项目进度计划"
    titleStyle={styles.title}
    note="联系项目经理创建后即可查看"
    nodeStyle={styles.note}
    contentContainerStyle={styles.page}
  />
);

/** A company's manager may have no current project. */
export const NoProject = () => <EmptyView code="content" title="请先选择项目" contentContainerStyle={styles.page} />;

const styles = StyleSheet.create({
  page: { backgroundColor: whiteColor },
  picture: { width: 198, height: 153 },
  title: { fontSize: 15, color: noteColor },
  note: { fontSize: 17, fontWeight: '500', color: normalColor },
});
