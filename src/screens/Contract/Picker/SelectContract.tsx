import { useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CheckBox } from '~/components/controls/CheckBox';
import { useLoaded } from '~/components/hooks/useLoaded';
import { DataList } from '~/components/lists/DataList';
import { SearchInput } from '~/components/search/SearchInput';
import { LoadState } from '~/components/states/LoadState';
import { HighlightText } from '~/components/text/HighlightText';
import { Text } from '~/components/text/Text';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { type ContractListRow, getContractBudgetList } from '~/services/Contract/contract';
import { containerBackgroundColor, dividerColor, grayTextColor, whiteColor } from '~/theme/colors';

export default function SelectContract({ route }: ScreenProps<'SelectContract'>) {
  const { onConfirm, value, multiple: _, ...filters } = route.params;
  const { data, isLoaded, loading, reload } = useLoaded(() => getContractBudgetList(filters), filters);
  const [text, setText] = useState('');
  const [chosenId, setChosenId] = useState(value?.id);
  const isAnswered = useRef(false);
  if (!isLoaded) return <LoadState loading={loading} onRefresh={reload} />;

  const pick = (contract: ContractListRow) => {
    if (isAnswered.current) return;
    setChosenId(contract.id);
    if (!onConfirm) return;
    isAnswered.current = true;
    onConfirm({
      ...contract,
      contractName: contract.contractName ?? undefined,
      partyBUnit: contract.partyBUnit ?? undefined,
    });
    closeScreen(route.key);
  };

  return (
    <View style={styles.page}>
      <SearchInput
        placeholder="请输入合同名称"
        value={text}
        onChangeText={setText}
        backgroundColor={containerBackgroundColor}
        style={styles.search}
      />
      <DataList
        data={text ? data?.filter(({ contractName }) => contractName?.includes(text)) : data}
        emptyCode="content"
        keyboardShouldPersistTaps="handled"
        renderRow={({ item }) => (
          <TouchableOpacity style={styles.row} onPress={() => pick(item)}>
            <CheckBox checked={item.id === chosenId} />
            <View style={styles.texts}>
              <HighlightText name={item.contractName} search={text} isLower={false} style={styles.name} />
              <Text style={styles.note}>供应商：{item.partyBUnit || '-'}</Text>
            </View>
          </TouchableOpacity>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  search: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', margin: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderColor: dividerColor,
  },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 17 },
  note: { fontSize: 13, color: grayTextColor },
});
