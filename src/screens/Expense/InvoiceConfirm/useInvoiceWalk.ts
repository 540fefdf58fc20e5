import { useRef, useState } from 'react';
import { useHere } from '~/components/hooks/useHere';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { takeInvoicePhotos } from '~/components/media/picking';
import { isEmptyRecord } from '~/components/states/LoadState';
import { closeScreen, replaceScreen } from '~/navigation/navigate';
import { INVOICE_EXISTS, type InvoiceRecord } from '~/services/Expense/invoice';
import { useStores } from '~/stores/useStores';
import { RequestError, unlessExpected } from '~/utils/ApiClient';
import { confirm, feedback } from '~/utils/feedback';
import { InvoiceDraft, type KeptChoices } from './InvoiceDraft';
import type { InvoiceConfirmParams } from './routes';
import { afterSaving, isOver, isPhoto, startWalk, type Walk, without } from './walk';

const ask = (question: string, isDanger = false) => confirm(question, '温馨提示', { confirm: '确认', isDanger });

/** Leaves time to read what was said. */
const pause = (time: number) => new Promise<void>((resolve) => setTimeout(resolve, time));

interface Shown {
  draft: InvoiceDraft;
  /** Nothing could be read off its photo. */
  isUnread?: boolean;
}

/** The invoice that is shown, and the steps from one to the next. */
export function useInvoiceWalk(routeKey: string, params: InvoiceConfirmParams, say: (text: string) => void) {
  const root = useStores();
  const { invoiceStore } = root;
  const here = useHere();
  const saveRecord = useSaving();
  const [walk, setWalk] = useState(() => startWalk(params));
  const entry: string | undefined = walk.entries[walk.index];
  // Counts the steps, for two entries can be the same photo.
  const [turn, setTurn] = useState(0);
  const kept = useRef<KeptChoices>(undefined);
  // Only saved invoices lie before a photo, so the one that was left for them is the next photo to come.
  const unfinished = useRef<Shown>(undefined);
  // What was typed while a photo couldn't be read, all of which stays when it still can't.
  const readAnew = useRef<Shown>(undefined);

  const shown = useLoaded(async (): Promise<Shown | undefined> => {
    if (!entry) return undefined;
    if (isPhoto(entry)) {
      if (unfinished.current) return unfinished.current;
      const read = (await invoiceStore.uploadInvoice(entry).catch(unlessExpected)) ?? undefined;
      const typed = readAnew.current;
      readAnew.current = undefined;
      if (!read && typed) return typed;
      const companyName = root.companyName ?? (await root.getCompanyName());
      const fresh = InvoiceDraft.ofPhoto(entry, read, companyName, kept.current);
      if (typed) fresh.keepEntered(typed.draft);
      return { draft: fresh, isUnread: !read };
    }
    const invoice = await invoiceStore.getInvoiceDetail(entry);
    return invoice && !isEmptyRecord(invoice) ? { draft: InvoiceDraft.ofSaved(entry, invoice) } : undefined;
  }, turn);
  const draft = shown.data?.draft;

  const moveTo = (next: Walk) => {
    kept.current = draft?.choices ?? kept.current;
    if (entry && isPhoto(entry)) unfinished.current = next.index < walk.index ? shown.data : undefined;
    setWalk(next);
    setTurn(turn + 1);
  };
  const refreshLists = () => {
    if (params.id) params.onRefresh?.();
    else invoiceStore.resultPageStore.refreshList().catch(unlessExpected);
  };
  const drop = async () => {
    if (!isOver(without(walk))) return moveTo(without(walk));
    await pause(500);
    closeScreen(routeKey);
  };

  const send = async (record: InvoiceRecord) => {
    if (!record.id) return (await invoiceStore.addInvoice(record)) ?? undefined;
    await invoiceStore.updateInvoice(record);
    return record.id;
  };
  const goOn = (id: string | undefined) => {
    say('添加成功');
    const next = afterSaving(walk, id);
    if (isOver(next)) replaceScreen(routeKey, 'InvoiceAddSuccess');
    else moveTo(next);
  };
  const save = async (record: InvoiceRecord) => {
    const isAlone = Boolean(params.id);
    const saving = saveRecord({
      send: () => send(record),
      done: isAlone ? '保存成功' : undefined,
      onSaved: refreshLists,
      next: isAlone ? undefined : goOn,
    });
    const error = await here(
      saving.then(
        () => undefined,
        (failure) => failure,
      ),
    );
    if (!error) return;
    if (record.id || !(error instanceof RequestError) || Number(error.code) !== INVOICE_EXISTS) throw error;
    feedback.withdraw(error.message);
    await ask('此发票已被录入，是否跳过这张发票？');
    await drop();
  };

  const deleteInvoice = async () => {
    await ask('确定删除这张发票吗？', true);
    if (entry && !isPhoto(entry)) {
      await invoiceStore.deleteInvoice(entry);
      refreshLists();
    }
    say('删除成功');
    await drop();
  };

  const previousPhoto = () => moveTo({ ...walk, index: walk.index - 1 });
  const readAgain = () => {
    readAnew.current = shown.data;
    moveTo(walk);
  };

  const takeMore = async () => {
    const photos = await takeInvoicePhotos();
    setWalk((now) => ({ ...now, entries: [...now.entries, ...photos] }));
  };

  return { walk, entry, shown, save, deleteInvoice, previousPhoto, readAgain, takeMore };
}
