import X from 'lucide-react-native/icons/x';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { Row } from '~/components/layout/Row';
import { PagedListView } from '~/components/lists/PagedListView';
import { PictureTile } from '~/components/media/PictureTile';
import { handlePreviewImage } from '~/components/media/previews';
import { Text } from '~/components/text/Text';
import type { PagedListStore } from '~/framework/PagedListStore';
import type { ScheduleDelay } from '~/services/Schedule/schedule';
import { dividerColor, grayTextColor, normalColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { dayText } from './days';

interface PeriodChangeRecordSheetProps {
  visible: boolean;
  store: PagedListStore<ScheduleDelay>;
  projectId?: string;
  cancelCallBack: () => void;
}

/** The changes of a project's construction period, as a timeline. */
export const PeriodChangeRecordSheet = ({
  visible,
  store,
  projectId,
  cancelCallBack,
}: PeriodChangeRecordSheetProps) => (
  <SheetPopWindow isVisible={visible} dismissCallBack={cancelCallBack} appendViewStyles={styles.sheet}>
    <Row style={styles.header}>
      <Text style={styles.title}>工期变更记录</Text>
      <TouchableOpacity
        style={styles.close}
        onPress={cancelCallBack}
        accessibilityRole="button"
        accessibilityLabel="关闭变更记录"
      >
        <X size={22} color={normalColor} />
      </TouchableOpacity>
    </Row>
    <View style={styles.list}>
      <PagedListView
        store={store}
        params={{ projectId }}
        rowKey="id"
        emptyTitle="暂无变更数据"
        renderRow={({ item, index }) => <Change change={item} isNewest={index === 0} />}
        ListFooterComponent={<View style={styles.footer} />}
      />
    </View>
  </SheetPopWindow>
);

function Change({ change, isNewest }: { change: ScheduleDelay; isNewest: boolean }) {
  const urls = (change.delayFiles ?? []).flatMap(({ url }) => url || []);
  return (
    <View style={styles.change}>
      <Row style={styles.period}>
        <View style={[styles.dot, isNewest && styles.newest]} />
        <Text style={styles.days}>{`${change.defermentStartDate ?? ''}——${change.defermentFinishDate ?? ''}`}</Text>
      </Row>
      <View style={styles.body}>
        <Text style={styles.remark}>{change.remark}</Text>
        {urls.length > 0 && (
          <Row style={styles.pictures}>
            {urls.map((url, index) => (
              <PictureTile key={url} src={url} size={100} onPress={() => handlePreviewImage(urls, index)} />
            ))}
          </Row>
        )}
        <Text style={styles.time}>{`提交时间：${dayText(change.gmtCreate, 'YYYY/MM/DD')}`}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { height: 500, borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  header: {
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: spaces.m,
    borderBottomWidth: 1,
    borderColor: dividerColor,
  },
  title: { fontSize: fontSizes.title, fontWeight: 'bold' },
  close: { width: 52, height: 52, alignItems: 'center', justifyContent: 'center' },
  list: { height: 447 },
  footer: { height: touchSize },
  change: { paddingHorizontal: spaces.m, paddingTop: spaces.m },
  period: { alignItems: 'center', gap: spaces.s },
  dot: { width: 14, height: 14, borderRadius: 7, backgroundColor: '#CCCCCC' },
  newest: { backgroundColor: primaryColor },
  days: { fontSize: fontSizes.body, fontWeight: 'bold' },
  body: {
    gap: spaces.s,
    marginTop: spaces.xs,
    marginLeft: 6,
    paddingLeft: 15,
    paddingVertical: spaces.xs,
    borderLeftWidth: 2,
    borderColor: '#DDDDDD',
  },
  remark: { fontSize: fontSizes.body },
  pictures: { flexWrap: 'wrap', gap: spaces.s },
  time: { fontSize: fontSizes.note, color: grayTextColor },
});
