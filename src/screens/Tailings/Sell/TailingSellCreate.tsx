import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '~/components/controls/Button';
import { FooterButton } from '~/components/controls/FooterButton';
import { useFaults } from '~/components/form/faults';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { LoadState } from '~/components/states/LoadState';
import { replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { TailingContact, TailingItem } from '~/services/Tailings/tailing';
import { useStores } from '~/stores/useStores';
import { dangerColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { isPositive } from '~/utils/amounts';
import { Cancelled, confirm, refuse } from '~/utils/feedback';
import { firstFilled, overlaid } from '~/utils/objects';
import { ContactDialog } from './ContactDialog';
import { tailingFields } from './tailingFields';
import { bodyOf, checkTailing, type SavingKind, valuesOf } from './tailingRules';

const ON_SALE = 1;
const OFF_SALE = 2;

type Props = ScreenProps<'TailingSellCreate'>;

/** Puts a tailing on offer, or changes one: also whether it is on sale, and whether it is there at all. */
export default function TailingSellCreate(props: Props) {
  const { materialInfo: row } = props.route.params;
  const { tailingStore } = useStores();
  const { projectId } = useFormProject(row);
  // Some of it may have gone out since the list was loaded.
  const { data: now, loading } = useLoaded(async () => row && tailingStore.getTailingDetail(row.id), row?.id);
  if (row && loading === 1) return <LoadState loading={loading} />;
  const photoUrl = firstFilled(now?.photoUrl, row?.photoUrl);
  return <TailingForm {...props} projectId={projectId} item={row && { ...overlaid(row, now), photoUrl, id: row.id }} />;
}

interface TailingFormProps extends Props {
  projectId?: string;
  item?: TailingItem;
}

function TailingForm({ route: { key, params }, projectId, item }: TailingFormProps) {
  const { onRefresh } = params;
  const id = item?.id;
  const { tailingStore } = useStores();
  const noteChange = useUnsavedWork();
  const save = useSaving();
  // One for all buttons: nothing is sent while another request about this tailing is on its way.
  const [, run] = useRunning();
  const handle = useRef<SchemaFormHandle>(null);
  const faults = useFaults(handle);
  const [initial] = useState(() => valuesOf(item));
  const [isOnSale, setOnSale] = useState(Number(item?.putawayState) === ON_SALE);
  const [isAsking, setAsking] = useState(false);

  const read = () => handle.current?.form.getFieldsValue() ?? {};
  const check = (kind: SavingKind) => () => faults.mark(checkTailing(read(), kind));

  const add = () =>
    save({
      check: check('add'),
      async send() {
        const contact = await tailingStore.isHaveContact(projectId);
        if (!contact?.contactName) {
          setAsking(true);
          throw new Cancelled();
        }
        await tailingStore.addTailing({ ...bodyOf(read()), projectId });
      },
      onSaved: onRefresh,
      next: () => replaceScreen(key, 'TailingSellAddResult', { type: 2 }),
    });
  const addContact = async (contact: TailingContact) => {
    await tailingStore.addContact({ projectId, ...contact });
    setAsking(false);
    await add();
  };

  const edit = (kind: SavingKind, done: string) =>
    save({
      check: check(kind),
      send: () => tailingStore.editTailing({ ...bodyOf(read()), id: id as string, projectId }),
      done,
      onSaved: onRefresh,
    });
  const changeSale = async () => {
    if (!isOnSale && !isPositive(read().number)) refuse('请输入大于0的数量再进行上架');
    await tailingStore.soldOutTailing({ id: id as string, putawayState: isOnSale ? OFF_SALE : ON_SALE });
    // True from here on, whatever becomes of the other changes.
    setOnSale(!isOnSale);
    onRefresh?.();
    await (isOnSale ? edit('takeOffSale', '下架成功') : edit('putOnSale', '上架成功'));
  };
  const remove = () =>
    save({
      async send() {
        await confirm('确认将这个材料删除？', '提示', { cancel: '我再想想', confirm: '删除', isDanger: true });
        await tailingStore.deleteTailing(id as string);
      },
      done: '删除成功',
      onSaved: onRefresh,
    });

  return (
    <>
      <SchemaForm ref={handle} hasScroll formItems={tailingFields} data={initial} onChange={noteChange} />
      {id ? (
        <SafeAreaView edges={['bottom']} style={styles.footer}>
          <Button rounded bordered large onPress={() => void run(changeSale)} style={styles.button}>
            {isOnSale ? '下架' : '上架'}
          </Button>
          <Button rounded bordered large onPress={() => void run(() => edit('edit', '保存成功'))} style={styles.button}>
            保存
          </Button>
          <Button rounded large onPress={() => void run(remove)} style={[styles.button, styles.danger]}>
            删除
          </Button>
        </SafeAreaView>
      ) : (
        <FooterButton text="保存并上架" onPress={() => run(add)} />
      )}
      <ContactDialog
        visible={isAsking}
        onConfirm={(contact) => void run(() => addContact(contact))}
        onClose={() => setAsking(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', gap: spaces.edge, padding: spaces.edge, backgroundColor: whiteColor },
  button: { flex: 1 },
  danger: { backgroundColor: dangerColor },
});
