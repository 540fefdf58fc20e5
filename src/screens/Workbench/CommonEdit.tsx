import { useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { HeaderButtons } from '../../components/headers/HeaderButtons';
import { NavigationBar } from '../../components/headers/NavigationBar';
import { useLoaded } from '../../components/hooks/useLoaded';
import { useRunning } from '../../components/hooks/useRunning';
import { DragSortableView } from '../../components/lists/DragSortableView';
import { NoContentView } from '../../components/states/NoContentView';
import { RetryLine } from '../../components/states/RetryLine';
import { Text } from '../../components/text/Text';
import { failureOf } from '../../framework/loading';
import { ScreenWidth } from '../../native/screen';
import { closeScreen, onBack } from '../../navigation/navigate';
import type { ScreenProps } from '../../navigation/ScreenProps';
import type { EntranceItem } from '../../services/home';
import { AllCommons } from '../../services/workbench';
import { useStores } from '../../stores/useStores';
import {
  dangerColor,
  dividerColor,
  newBackgroundColor,
  normalColor,
  placeholderTextColor,
  primaryColor,
  whiteColor,
} from '../../theme/colors';
import { Toast } from '../../utils/feedback';
import {
  AddMark,
  EntryTile,
  entryKey,
  entryName,
  groupEntries,
  groupTitle,
  isAmong,
  openEntry,
  RemoveMark,
} from './entries';
import { useCommonEntries, useEntryGroups } from './useCommonEntries';

/** Chooses and orders the common entries of one kind. */
export default function CommonEdit({ navigation, route }: ScreenProps<'CommonEdit'>) {
  const stores = useStores();
  const { type, maxNum } = route.params;
  const kind = type === AllCommons.Approval || type === AllCommons.Project ? type : AllCommons.Company;
  const common = useCommonEntries(kind);
  const groups = useEntryGroups(kind);
  const { selection, saved, canEdit } = common;
  const [wantsEdit, setEditing] = useState(false);
  const isEditing = wantsEdit && canEdit;
  const [isDragging, setDragging] = useState(false);
  const [, run] = useRunning();
  const { data: title } = useLoaded(async () => {
    if (type === AllCommons.Company) return stores.companyName || stores.getCompanyName();
    return type === AllCommons.Project ? stores.getProjectId().then(() => stores.projectName) : 'OA入口';
  }, type);

  const press = (entry: EntranceItem) => {
    if (!isEditing) openEntry(entry);
    else if (maxNum && selection.length >= Number(maxNum)) Toast.show(`最多添加${maxNum}个常用应用`);
    else if (!isAmong(selection, entry)) common.add({ ...entry, showName: entry.name });
  };
  const save = async () => {
    setEditing(false);
    await common.save();
    closeScreen(route.key);
  };
  const markOf = (entry: EntranceItem) =>
    isAmong(selection, entry) ? (
      <Text style={styles.chosen} numberOfLines={1}>
        已选择
      </Text>
    ) : (
      <AddMark />
    );

  return (
    <View style={styles.page}>
      <NavigationBar
        style={styles.white}
        statusBar={{ barStyle: 'dark-content', backgroundColor: whiteColor }}
        title={title}
        titleColor={normalColor}
        leftButton={
          isEditing
            ? HeaderButtons.getLeftBackText(() => setEditing(false), normalColor, '取消')
            : HeaderButtons.getBlackLeftBackButton(() => onBack(navigation))
        }
        rightButton={
          isEditing
            ? HeaderButtons.getRightButton('完成', () => run(save), primaryColor)
            : canEdit && HeaderButtons.getRightButton('添加常用', () => setEditing(true), primaryColor)
        }
      />
      <ScrollView scrollEnabled={!isDragging} contentContainerStyle={styles.content}>
        {failureOf(saved.loading) && groups.isLoaded && <RetryLine loading={saved.loading} onRetry={saved.reload} />}
        {isEditing && (
          <View style={styles.panel}>
            <View style={styles.headingRow}>
              <Text style={styles.heading}>我的常用</Text>
              <Text style={styles.hint}>拖动调整已选顺序</Text>
            </View>
            {selection.length ? (
              <DragSortableView
                dataSource={selection}
                parentWidth={ScreenWidth - 30}
                childrenWidth={(ScreenWidth - 31) / 4}
                childrenHeight={(ScreenWidth - 31) / 4}
                marginChildrenTop={10}
                keyExtractor={entryKey}
                onDragStart={() => setDragging(true)}
                onDragEnd={() => setDragging(false)}
                onDataChange={common.setSelection}
                renderItem={(entry) => (
                  <EntryTile
                    bold
                    entry={entry}
                    mark={
                      <TouchableOpacity
                        hitSlop={12}
                        onPress={() => common.remove(entry)}
                        accessibilityRole="button"
                        accessibilityLabel={`移除${entryName(entry)}`}
                      >
                        <RemoveMark />
                      </TouchableOpacity>
                    }
                  />
                )}
              />
            ) : (
              <Text style={[styles.hint, styles.none]}>暂未设置常用</Text>
            )}
            <View style={styles.foot}>
              <View style={styles.rule} />
              <Text style={styles.hint}>以上应用展示在工作台我的常用</Text>
              <View style={styles.rule} />
            </View>
          </View>
        )}
        {!groups.isLoaded && (
          <RetryLine
            loading={groups.loading}
            onRetry={() => Promise.all([groups.reload(), saved.isLoaded || saved.reload()])}
          />
        )}
        {groups.data?.length === 0 && <NoContentView textTips="暂无数据" />}
        {groups.data?.map((group, index) => (
          <View key={index} style={styles.card}>
            <Text style={[styles.heading, styles.groupTitle]}>{groupTitle(group)}</Text>
            <View style={styles.grid}>
              {groupEntries(group).map((entry) => (
                <TouchableOpacity
                  key={entryKey(entry)}
                  style={styles.cell}
                  onPress={() => press(entry)}
                  accessibilityRole="button"
                >
                  <EntryTile bold entry={{ ...entry, showName: entry.name }} mark={isEditing && markOf(entry)} />
                </TouchableOpacity>
              ))}
            </View>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  white: { backgroundColor: whiteColor },
  content: { paddingBottom: 24 },
  panel: { padding: 15, backgroundColor: whiteColor },
  headingRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  heading: { fontSize: 15, fontWeight: 'bold' },
  hint: { fontSize: 12, color: placeholderTextColor },
  none: { padding: 24, textAlign: 'center' },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8 },
  rule: { flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: dividerColor },
  card: { marginHorizontal: 8, marginTop: 8, paddingBottom: 8, borderRadius: 12, backgroundColor: whiteColor },
  groupTitle: { padding: 12, paddingBottom: 8 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '25%', paddingBottom: 8 },
  chosen: {
    width: 38,
    borderRadius: 4,
    fontSize: 10,
    lineHeight: 15,
    textAlign: 'center',
    color: whiteColor,
    backgroundColor: dangerColor,
  },
});
