import Pencil from 'lucide-react-native/icons/pencil';
import Send from 'lucide-react-native/icons/send';
import Share2 from 'lucide-react-native/icons/share-2';
import Trash from 'lucide-react-native/icons/trash';
import { observer } from 'mobx-react-lite';
import type { ComponentType, ReactNode } from 'react';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { ConfirmDialog } from '~/components/dialogs/ConfirmDialog';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { hostModule } from '~/native/host';
import { useCompanyName } from '~/screens/Machinery/shared/useCompanyName';
import type { DaySheet } from '~/services/Machinery/machinery';
import { normalColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import type { CardProps } from './DayScreen';
import { SheetActionBar, SheetCompanyTitle } from './SheetFrame';

interface SheetCardProps {
  isLocked?: boolean;
  canShare?: boolean;
  onDelete?: () => Promise<unknown>;
  onSubmit?: () => unknown;
  onReopen?: () => unknown;
  children: ReactNode;
}

/** A sheet as a paper form, with a button for each thing that it is given to do. */
export function SheetCard({ isLocked, canShare, onDelete, onSubmit, onReopen, children }: SheetCardProps) {
  const companyName = useCompanyName();
  const paper = useRef<View>(null);
  const [, run] = useRunning();
  const [isAsking, setAsking] = useState(false);
  const share = () =>
    captureRef(paper, { format: 'jpg', quality: 0.9, result: 'base64' }).then(
      (picture) => hostModule('ReactShareModule')?.navigateToShareBaseString?.(picture),
      () => Toast.show('图片生成失败，请重试'),
    );
  const remove = () => {
    setAsking(false);
    run(() => onDelete?.());
  };
  const buttonList = [
    { icon: Trash, title: '删除', work: onDelete && (() => setAsking(true)) },
    { icon: Share2, title: '分享', work: canShare && share },
    { icon: Pencil, title: '改单', work: onReopen },
    { icon: Send, title: '提交', work: onSubmit },
  ].flatMap(({ work, ...button }) => (work ? [{ ...button, onClick: () => run(work) }] : []));
  const tint = { backgroundColor: isLocked ? '#FFDDDD' : whiteColor };
  return (
    <View style={[styles.card, tint]}>
      <View ref={paper} collapsable={false} style={[styles.paper, tint]}>
        <SheetCompanyTitle name={companyName} />
        {children}
      </View>
      <SheetActionBar buttonList={buttonList} />
      {isAsking && (
        <ConfirmDialog
          visible
          title="确认删除？"
          content="是否将此单据删除？删除后不可恢复"
          leftText="删除"
          leftTextStyle={styles.delete}
          rightText="取消"
          rightTextStyle={styles.cancel}
          onLeftClick={remove}
          onRightClick={() => setAsking(false)}
          onClose={() => setAsking(false)}
        />
      )}
    </View>
  );
}

export interface RowsProps<Sheet> {
  sheet: Sheet;
  index?: number;
  isEdit?: boolean;
  onChange?: (fields: Sheet) => void;
}

/** The card of a sheet that stays on the phone until it is submitted. */
export const localCard = <Sheet extends DaySheet>(
  Rows: ComponentType<RowsProps<Sheet>>,
  faultOf: (sheet: Sheet) => string | undefined,
) =>
  observer(function LocalCard({ register, entry, index }: CardProps<Sheet>) {
    const { sheet } = entry;
    const isEdit = Boolean(sheet.isPlaceholder || sheet.isEdit);
    const submit = () => {
      const fault = faultOf(entry.sheet);
      return fault ? Toast.show(fault) : register.submit(entry);
    };
    return (
      <SheetCard
        isLocked={!isEdit}
        canShare={!isEdit}
        onSubmit={isEdit ? submit : undefined}
        onDelete={sheet.isReconciled ? undefined : () => register.remove(entry)}
        onReopen={isEdit || sheet.isReconciled ? undefined : () => entry.reopen()}
      >
        <Rows
          sheet={sheet}
          index={isEdit ? index : undefined}
          isEdit={isEdit}
          onChange={(fields) => entry.change(fields)}
        />
      </SheetCard>
    );
  });

interface SheetDetailProps<Sheet> {
  id: string;
  load: () => Promise<Sheet | null>;
  Rows: ComponentType<RowsProps<Sheet>>;
}

export function SheetDetail<Sheet extends DaySheet>({ id, load, Rows }: SheetDetailProps<Sheet>) {
  const { data, loading, reload } = useLoaded(load, id);
  return (
    <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(data)}>
      {() => (
        <ScrollView>
          <SheetCard canShare>{data && <Rows sheet={data} />}</SheetCard>
        </ScrollView>
      )}
    </LoadState>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: spaces.s },
  paper: { padding: spaces.edge },
  delete: { color: '#FF1C1C' },
  cancel: { color: normalColor },
});
