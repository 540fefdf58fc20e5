import ChevronDownIcon from 'lucide-react-native/icons/chevron-down';
import ChevronUpIcon from 'lucide-react-native/icons/chevron-up';
import SearchIcon from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { HeaderButtons } from '~/components/headers/HeaderButtons';
import { NavigationBar } from '~/components/headers/NavigationBar';
import { useRunning } from '~/components/hooks/useRunning';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { SectionGap } from '~/components/layout/Dividers';
import { TabView } from '~/components/layout/TabView';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import { DragSortableView } from '~/components/lists/DragSortableView';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { navigate, onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { AllCommons, type CommonKind, type EntranceItem } from '~/services/Workbench/workbench';
import { grayTextColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { takeOut } from '~/utils/takeOut';
import { EntryIcon, EntryTile, entryKey, isAmong, openEntry, RemoveMark } from './entries';
import { FeatureIndexList } from './FeatureIndexList';
import { useCommonEntries } from './useCommonEntries';

/** Every function of the company or of the project, and which of them are the common ones. */
export default function WorkbenchAllFeature({ navigation, route }: ScreenProps<'WorkbenchAllFeature'>) {
  const isProject = route.params.type === AllCommons.Project;
  const limit = isProject ? 20 : 11;
  const common = useCommonEntries(isProject ? AllCommons.Project : AllCommons.Company);
  const { selection, saved, canEdit } = common;
  const [wantsEdit, setEditing] = useState(false);
  const isEditing = wantsEdit && canEdit;
  const [isUnfolded, setUnfolded] = useState(false);
  const [, run] = useRunning();
  const { width } = useScreenSize();

  const press = (entry: EntranceItem) => {
    if (!isEditing) openEntry(entry);
    else if (isAmong(selection, entry)) takeOut(() => common.remove(entry));
    else if (selection.length >= limit) Toast.show(`最多添加${limit}个常用功能`);
    else common.add(entry);
  };
  const save = async () => {
    await common.save();
    setEditing(false);
  };
  const listOf = (kind: CommonKind) => (
    <FeatureIndexList kind={kind} selection={isEditing ? selection : undefined} onPress={press} />
  );
  const Fold = isUnfolded ? ChevronUpIcon : ChevronDownIcon;

  return (
    <View style={styles.page}>
      <NavigationBar
        style={styles.white}
        statusBar={{ barStyle: 'dark-content', backgroundColor: whiteColor }}
        titleView={
          <View>
            <Text style={styles.title}>{isProject ? '项目功能' : '全部功能'}</Text>
            <Text style={styles.subTitle}>拖拽可调整应用位置</Text>
          </View>
        }
        leftButton={
          isEditing
            ? HeaderButtons.getLeftBackText(() => setEditing(false), primaryColor, '取消')
            : HeaderButtons.getBlackLeftBackButton(() => onBack(navigation))
        }
        rightButton={
          isEditing ? (
            <Button style={styles.save} textStyle={styles.small} onPress={() => run(save)}>
              保存
            </Button>
          ) : (
            <TouchableOpacity
              style={styles.search}
              onPress={() => navigate('WorkbenchSearch')}
              accessibilityRole="button"
              accessibilityLabel="搜索"
            >
              <SearchIcon size={20} color={normalColor} />
            </TouchableOpacity>
          )
        }
      />
      <View style={styles.headingRow}>
        <TouchableOpacity
          style={styles.heading}
          onPress={() => setUnfolded(!isUnfolded)}
          accessibilityRole="button"
          accessibilityState={{ expanded: isUnfolded }}
        >
          <Text style={styles.headingText}>
            {canEdit ? `已添加的常用功能(${selection.length})` : '已添加的常用功能'}
          </Text>
          <Fold size={16} color={grayTextColor} />
        </TouchableOpacity>
        {!isEditing && canEdit && (
          <Button transparent textStyle={styles.small} onPress={() => setEditing(true)}>
            管理
          </Button>
        )}
      </View>
      {!saved.isLoaded ? (
        <RetryLine loading={saved.loading} onRetry={saved.reload} />
      ) : !selection.length ? (
        <Text style={styles.none}>暂未设置常用</Text>
      ) : isUnfolded ? (
        <DragSortableView
          dataSource={selection}
          parentWidth={width}
          childrenWidth={width / 5}
          childrenHeight={width / 5}
          marginChildrenBottom={10}
          keyExtractor={entryKey}
          onDataChange={common.setSelection}
          onClickItem={(_, entry) => press(entry)}
          renderItem={(entry) => <EntryTile entry={entry} size={36} mark={isEditing && <RemoveMark />} />}
        />
      ) : (
        <TouchableOpacity
          style={styles.folded}
          onPress={() => setUnfolded(true)}
          accessibilityRole="button"
          accessibilityLabel="展开常用功能"
        >
          {selection.slice(0, 11).map((entry) => (
            <EntryIcon key={entryKey(entry)} entry={entry} size={24} />
          ))}
        </TouchableOpacity>
      )}
      <SectionGap />
      {isProject ? (
        listOf(AllCommons.Project)
      ) : (
        <TabView
          renderTabBar={(bar) => <UnderlineTabBar {...bar} underlineWidth={36} />}
          pages={[
            { heading: 'OA功能', content: listOf(AllCommons.Approval) },
            { heading: '公司功能', content: listOf(AllCommons.Company) },
          ]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  white: { backgroundColor: whiteColor },
  title: { fontSize: 17, lineHeight: 22, fontWeight: 'bold', textAlign: 'center' },
  subTitle: { fontSize: 11, lineHeight: 15, color: grayTextColor, textAlign: 'center' },
  save: { height: 30, minHeight: 30, paddingVertical: 0, marginRight: 12 },
  small: { fontSize: 14 },
  search: { padding: 12 },
  headingRow: { height: 48, flexDirection: 'row', alignItems: 'center', paddingLeft: 16 },
  heading: { flex: 1, height: touchSize, flexDirection: 'row', alignItems: 'center', gap: 4 },
  headingText: { fontSize: 15, fontWeight: 'bold' },
  none: { paddingBottom: 16, fontSize: 13, textAlign: 'center', color: grayTextColor },
  folded: { flexDirection: 'row', gap: 6, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 16, overflow: 'hidden' },
});
