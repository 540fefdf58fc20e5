import { useState } from 'react';
import { FooterButton } from '~/components/controls/FooterButton';
import { TwoButtonBar } from '~/components/controls/TwoButtonBar';
import { ConfirmDialog } from '~/components/dialogs/ConfirmDialog';
import { useRunning } from '~/components/hooks/useRunning';
import { AbortFooter } from '~/screens/Receiving/shared/AbortFooter';
import { dangerColor, normalColor } from '~/theme/colors';
import { type SheetAction, SheetStatus } from './sheetRules';

interface SheetFooterProps {
  actions: readonly SheetAction[];
  onSave: (status: SheetStatus) => Promise<unknown>;
  onEdit: () => void;
  onCancel: () => Promise<unknown>;
}

export function SheetFooter({ actions, onSave, onEdit, onCancel }: SheetFooterProps) {
  const [isAsking, setAsking] = useState(false);
  const [, run] = useRunning();
  const confirm = () => onSave(SheetStatus.CONFIRMED);
  const buttons: Record<SheetAction, { title: string; onPress: () => unknown }> = {
    register: { title: '完成收料登记', onPress: () => onSave(SheetStatus.REGISTERED) },
    confirm: { title: '完成并确认通过', onPress: confirm },
    confirmRecorded: { title: '确认收料', onPress: confirm },
    saveChanges: { title: '修改收料单', onPress: confirm },
    edit: { title: '修改收料单', onPress: onEdit },
    cancel: { title: '取消收料', onPress: () => setAsking(true) },
  };
  const [first, second] = actions.map((action) => buttons[action]);
  const close = () => setAsking(false);

  const drawBar = () => {
    if (!second) return first && <FooterButton text={first.title} onPress={first.onPress} />;
    if (first === buttons.cancel) {
      return <AbortFooter abortText={first.title} onAbort={first.onPress} submitList={[second]} />;
    }
    return (
      <TwoButtonBar
        leftText={first.title}
        onLeft={() => void run(first.onPress)}
        rightText={second.title}
        onRight={() => void run(second.onPress)}
      />
    );
  };

  return (
    <>
      {drawBar()}
      <ConfirmDialog
        visible={isAsking}
        title="确认取消？"
        content="是否取消该收料单？"
        leftText="确定取消"
        leftTextStyle={{ color: dangerColor }}
        onLeftClick={() => {
          close();
          run(onCancel);
        }}
        rightText="我再想想"
        rightTextStyle={{ color: normalColor }}
        onRightClick={close}
        onClose={close}
      />
    </>
  );
}
