import ChevronDown from 'lucide-react-native/icons/circle-chevron-down';
import CircleX from 'lucide-react-native/icons/circle-x';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { FieldRow } from '~/components/form/FieldRow';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { SearchInput } from '~/components/search/SearchInput';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { failureOf } from '~/framework/loading';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { ConstructionPart } from '~/services/Diary/diary';
import { useStores } from '~/stores/useStores';
import { containerBackgroundColor, noteColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

type Parts = readonly ConstructionPart[] | null | undefined;

const COLLAPSED = 150;
const namesOf = (parts: Parts) => [
  ...new Set((parts ?? []).flatMap((part) => (typeof part === 'string' ? part : part?.name) || [])),
];

/** Names a part of the site: typed, found, or one that was used before. */
export default function SelectPart({ route: { key, params } }: ScreenProps<'SelectPart'>) {
  const { diaryStore: store } = useStores();
  const { type, projectId, callBack } = params;
  const [text, setText] = useState<string>();
  const subject = [type, projectId];
  const used = useLoaded<Parts>(
    () => (type ? store.fetchStockHistoryPartList({ projectId }) : store.fetchHistoryPartList({ projectId })),
    subject,
  );
  const offered = useLoaded<Parts>(
    () => (type ? store.fetchCostPartList({ projectId }) : store.fetchDiaryPartList({ projectId })),
    subject,
  );
  // With a `type` the search is among those that are offered.
  const { data: matches, reload: search } = useLoaded(async () =>
    text && !type ? store.fetchConstructionPartList({ projectId, name: text }) : [],
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: another text is another search
  useEffect(() => {
    search();
  }, [search, text]);
  const found = text ? namesOf(type ? offered.data : matches).filter((name) => !type || name.includes(text)) : [];

  const choose = (part?: string) => {
    if (!callBack) return;
    // Nothing was typed: the part stays as it was.
    if (part !== undefined) callBack(part);
    closeScreen(key);
  };
  const lists = [used, offered];
  const failed = lists.filter(({ isLoaded, loading }) => !isLoaded && failureOf(loading));
  const retry = () => {
    for (const { reload } of failed) reload();
  };
  useHeaderButton('确认', () => choose(text));

  return (
    <ScrollView style={styles.page} keyboardShouldPersistTaps="handled">
      <View style={styles.search}>
        <SearchInput
          style={styles.box}
          placeholder="请输入部位名称"
          accessibilityLabel="部位名称"
          maxLength={50}
          returnKeyType="done"
          value={text ?? ''}
          onChangeText={setText}
          onSubmitEditing={() => choose(text)}
        />
        {text ? (
          <TouchableOpacity
            style={styles.clear}
            onPress={() => setText('')}
            accessibilityRole="button"
            accessibilityLabel="清空"
          >
            <CircleX size={16} color={noteColor} />
          </TouchableOpacity>
        ) : null}
      </View>
      {found.length ? (
        found.map((name) => (
          <FieldRow
            key={name}
            noBorder={false}
            isLeft
            value={name}
            extraStyle={styles.found}
            onPress={() => choose(name)}
          />
        ))
      ) : (
        <>
          <Tags folds={!type} title={type ? '历史部位' : '我的历史部位'} parts={used.data} onPress={choose} />
          {!type && <Tags title="项目推荐部位" parts={offered.data} onPress={choose} />}
          {!lists.every(({ isLoaded }) => isLoaded) ? (
            <RetryLine loading={failed[0]?.loading ?? 1} onRetry={retry} />
          ) : !namesOf(used.data).length && (type || !namesOf(offered.data).length) ? (
            <Text style={styles.none}>暂无可选部位，输入后点“确认”即可</Text>
          ) : null}
        </>
      )}
    </ScrollView>
  );
}

function Tags({
  title,
  parts,
  folds,
  onPress,
}: {
  title: string;
  parts: Parts;
  folds?: boolean;
  onPress: (name: string) => void;
}) {
  const [isTall, setTall] = useState(false);
  const [isOpen, setOpen] = useState(!folds);
  const names = namesOf(parts);
  if (!names.length) return null;
  return (
    <View style={styles.section}>
      <Text style={styles.title}>{title}</Text>
      <View style={!isOpen && styles.folded}>
        <View style={styles.tags} onLayout={({ nativeEvent }) => setTall(nativeEvent.layout.height >= COLLAPSED)}>
          {names.map((name) => (
            <TouchableOpacity key={name} style={styles.tag} onPress={() => onPress(name)} accessibilityRole="button">
              <Text numberOfLines={1}>{name}</Text>
            </TouchableOpacity>
          ))}
        </View>
      </View>
      {folds && isTall && (
        <TouchableOpacity
          style={[styles.fold, isOpen && styles.turned]}
          onPress={() => setOpen(!isOpen)}
          accessibilityLabel={isOpen ? '收起' : '展开'}
        >
          <ChevronDown size={20} color={noteColor} />
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: whiteColor },
  search: { margin: spaces.edge, justifyContent: 'center' },
  box: { marginHorizontal: 0, paddingRight: touchSize },
  clear: {
    position: 'absolute',
    right: 0,
    width: touchSize,
    height: touchSize,
    alignItems: 'center',
    justifyContent: 'center',
  },
  found: { minHeight: touchSize, justifyContent: 'center' },
  none: { padding: spaces.m, color: noteColor, textAlign: 'center' },
  section: { padding: spaces.edge, gap: spaces.edge },
  title: { fontSize: fontSizes.body, fontWeight: 'bold' },
  folded: { maxHeight: COLLAPSED, overflow: 'hidden' },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces.s },
  tag: { maxWidth: '100%', padding: spaces.edge, borderRadius: 4, backgroundColor: containerBackgroundColor },
  fold: { alignSelf: 'center', padding: spaces.edge },
  turned: { transform: [{ rotate: '180deg' }] },
});
