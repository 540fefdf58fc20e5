import Check from 'lucide-react-native/icons/check';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useStable } from '~/components/hooks/useStable';
import { DataList } from '~/components/lists/DataList';
import { LoadState } from '~/components/states/LoadState';
import { HighlightText } from '~/components/text/HighlightText';
import { TickList } from '~/framework/TickList';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { WorkerSubitem } from '~/services/Workforce/team';
import type { SubitemRecord } from '~/services/WorkingHours/subitem';
import { useStores } from '~/stores/useStores';
import { dividerColor, primaryColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { refuse } from '~/utils/feedback';
import { SubitemRow } from './SubitemRow';
import { SubitemSearchBar } from './SubitemSearchBar';

/** Hands one sub-item back, or several. */
export default function ProjectsSubItemsSelect({ route: { key, params } }: ScreenProps<'ProjectsSubItemsSelect'>) {
  const { projectSubitems } = useStores();
  const isMultiple = Boolean(params.multiple);
  const [chosen] = useState(
    () =>
      new TickList<WorkerSubitem>(
        'id',
        params.multiple ? params.selectedList : params.selected ? [params.selected] : [],
      ),
  );
  const { data, isLoaded, loading, reload } = useLoaded(
    () => projectSubitems.getSubitemList(params.projectId),
    params.projectId,
  );

  const finish = async () => {
    const answer = params.multiple
      ? params.confirm(chosen.rows)
      : params.confirm(chosen.rows[0] ?? refuse('请选择施工分项'));
    if ((await answer) !== false) closeScreen(key);
  };
  useHeaderButton(isLoaded && '确定', finish);

  const pick = (item: SubitemRecord) => (isMultiple ? chosen.toggle(item) : chosen.replace([item]));
  const renderItem = (item: SubitemRecord, onPress: (item: SubitemRecord) => void, searchValue?: string) =>
    isMultiple ? (
      <SubitemRow item={item} hasCheck checked={chosen.has(item)} searchValue={searchValue} onPress={onPress} />
    ) : (
      <ChoiceRow item={item} isChosen={chosen.has(item)} searchValue={searchValue} onPress={onPress} />
    );
  const renderRow = useStable(({ item }: { item: SubitemRecord }) => renderItem(item, pick));

  if (!isLoaded || !data) return <LoadState loading={loading} onRefresh={reload} />;
  return (
    <>
      <SubitemSearchBar
        data={data}
        renderItem={(item, searchValue, press) => renderItem(item, press(pick), searchValue)}
      />
      <DataList white data={data} emptyCode="content" emptyTitle="暂无施工分项" renderRow={renderRow} />
    </>
  );
}

interface ChoiceRowProps {
  item: SubitemRecord;
  isChosen: boolean;
  searchValue?: string;
  onPress: (item: SubitemRecord) => void;
}

const ChoiceRow = ({ item, isChosen, searchValue, onPress }: ChoiceRowProps) => (
  <TouchableOpacity
    style={[styles.row, isChosen && styles.chosen]}
    onPress={() => onPress(item)}
    accessibilityRole="radio"
    accessibilityState={{ checked: isChosen }}
  >
    <HighlightText name={item.name || '-'} search={searchValue} style={styles.name} />
    {isChosen && <Check size={20} color={primaryColor} />}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 45,
    paddingHorizontal: spaces.m,
    paddingVertical: spaces.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
    backgroundColor: whiteColor,
  },
  chosen: { backgroundColor: '#F0F5FE' },
  name: { flex: 1 },
});
