import { useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { HeaderButtons } from '~/components/headers/HeaderButtons';
import { NavigationBar } from '~/components/headers/NavigationBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { LoadFailure } from '~/components/states/LoadFailure';
import { NoContentView } from '~/components/states/NoContentView';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { closeScreen, onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { AllCommons, type EntranceItem } from '~/services/Workbench/workbench';
import { useStores } from '~/stores/useStores';
import { dangerColor, newBackgroundColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { Toast } from '~/utils/feedback';
import { ChosenEntries } from './ChosenEntries';
import { AddMark, EntryTile, entryKey, groupEntries, groupTitle, isAmong, openEntry } from './entries';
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
        {groups.isLoaded && <LoadFailure of={saved} />}
        {isEditing && (
          <ChosenEntries
            selection={selection}
            onChange={common.setSelection}
            onRemove={common.remove}
            onDrag={setDragging}
          />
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
  heading: { fontSize: 15, fontWeight: 'bold' },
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
