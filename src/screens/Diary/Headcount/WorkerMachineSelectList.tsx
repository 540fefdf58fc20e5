import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '~/components/controls/Button';
import { PopoverBubble } from '~/components/dialogs/PopoverBubble';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { useSaving } from '~/components/hooks/useSaving';
import { useStable } from '~/components/hooks/useStable';
import { Row } from '~/components/layout/Row';
import { RefreshList } from '~/components/lists/RefreshList';
import { SearchInput } from '~/components/search/SearchInput';
import { EmptyView } from '~/components/states/EmptyView';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { WorkerMachineItem } from '~/services/Diary/headcount';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { AddMachineDialog } from './AddMachineDialog';
import { AddRow, CatalogueRow } from './CatalogueRow';
import { isChosen, renamed, staysChosen, toggled, toSelection, without } from './catalogueRules';
import { countKindOf } from './countKinds';
import { WorkTypeNameDialog } from './WorkTypeNameDialog';

const ADD_ROW: WorkerMachineItem = { id: 'add' };

/** The work types or machines of a project, of which the person chooses those that he counts. */
export default function WorkerMachineSelectList({ route: { params } }: ScreenProps<'WorkerMachineSelectList'>) {
  const { diaryStore } = useStores();
  const kind = countKindOf(params.selectType);
  const { projectId } = useFormProject(params);
  const catalogue = useLoaded(() => kind.loadCatalogue(diaryStore, projectId));
  const [selection, setSelection] = useState(() => toSelection(params.selectList ?? []));
  const [search, setSearch] = useState('');
  const [isDialogOpen, setDialogOpen] = useState(false);
  /** What the dialog changes; without it, it adds. */
  const [edited, setEdited] = useState<WorkerMachineItem>();
  const [error, setError] = useState('');
  const [bubble, setBubble] = useState<{ item: WorkerMachineItem; top: number }>();

  const openDialog = (item?: WorkerMachineItem) => {
    setBubble(undefined);
    setEdited(item);
    setError('');
    setDialogOpen(true);
  };
  const tap = useStable((item: WorkerMachineItem) => setSelection((before) => toggled(before, item)));
  const showBubble = useStable((item: WorkerMachineItem, top: number) => setBubble({ item, top }));

  const [, run] = useRunning();
  const confirmItem = (fields: WorkerMachineItem) =>
    run(async () => {
      setError('');
      const item = { ...edited, ...fields };
      const answer = await (edited ? kind.change : kind.add)(diaryStore, item, projectId);
      if (answer?.state === false) return setError(answer.msg || '保存失败，请稍后再试');
      if (edited) setSelection((before) => renamed(before, item));
      await catalogue.reload();
      setDialogOpen(false);
    });
  const remove = (item: WorkerMachineItem) =>
    run(async () => {
      setBubble(undefined);
      const answer = await kind.remove(diaryStore, item, projectId);
      if (answer?.state === false) return Toast.show(answer.msg || '删除失败，请稍后再试');
      setSelection((before) => without(before, item));
      await catalogue.reload();
    });

  const save = useSaving();
  const finish = () =>
    run(() =>
      save({
        send: () => kind.choose(diaryStore, { projectId, idNameAddBOS: selection }),
        onSaved: () => params.onSelectList?.(),
      }),
    );

  const found = catalogue.data?.filter(({ name }) => !search || name?.includes(search)) ?? [];
  const dialog = {
    visible: isDialogOpen,
    errorMsg: error,
    dismissCallBack: () => setDialogOpen(false),
  };
  return (
    <View style={styles.page}>
      <SearchInput style={styles.search} placeholder={`搜索${kind.itemName}`} value={search} onChangeText={setSearch} />
      <View style={styles.list}>
        <RefreshList
          load={catalogue}
          data={search ? found : [...found, ADD_ROW]}
          extraData={selection}
          initialNumToRender={20}
          keyboardShouldPersistTaps="handled"
          ListEmptyComponent={<EmptyView title="暂无数据" />}
          renderRow={({ item }) =>
            item === ADD_ROW ? (
              <AddRow text={`新增${kind.itemName}`} onPress={() => openDialog()} />
            ) : (
              <CatalogueRow
                item={item}
                isChosen={isChosen(selection, item)}
                isFixed={staysChosen(selection, item)}
                onPress={tap}
                onMore={showBubble}
              />
            )
          }
        />
      </View>
      <SafeAreaView edges={['bottom']} style={styles.footer}>
        <Text style={styles.count}>
          已选择：<Text style={styles.number}>{selection.length}</Text>项
        </Text>
        <Button primary rounded large style={styles.done} onPress={finish}>
          选好了
        </Button>
      </SafeAreaView>

      <PopoverBubble
        visible={Boolean(bubble)}
        top={bubble?.top ?? 0}
        right={spaces.edge}
        width={124}
        arrowsX={96}
        dismissCallBack={() => setBubble(undefined)}
      >
        {bubble && (
          <Row>
            <BubbleButton text="修改" onPress={() => openDialog(bubble.item)} />
            <BubbleButton text="删除" onPress={() => remove(bubble.item)} />
          </Row>
        )}
      </PopoverBubble>
      {kind.type === 1 ? (
        <WorkTypeNameDialog
          {...dialog}
          name={edited?.name ?? ''}
          affirmCallBack={(name) => (name ? confirmItem({ name }) : setError('未输入内容'))}
        />
      ) : (
        <AddMachineDialog
          {...dialog}
          data={{ name: edited?.name, spec: edited?.specifications }}
          affirmCallBack={({ spec, ...machine }) => confirmItem({ ...machine, specifications: spec })}
        />
      )}
    </View>
  );
}

const BubbleButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity style={styles.bubbleButton} onPress={onPress} accessibilityRole="button">
    <Text style={styles.bubbleText}>{text}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  search: { marginHorizontal: spaces.edge, marginVertical: spaces.s },
  list: { flex: 1 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: spaces.edge,
    borderTopWidth: 1,
    borderTopColor: '#F7F7F7',
  },
  count: { fontSize: fontSizes.body },
  number: { fontWeight: 'bold' },
  done: { minWidth: 140 },
  bubbleButton: { width: 62, height: touchSize, alignItems: 'center', justifyContent: 'center' },
  bubbleText: { color: whiteColor },
});
