import { useRef, useState } from 'react';
import { CancelConfirmBar } from '~/components/controls/CancelConfirmBar';
import { ConfirmDialog } from '~/components/dialogs/ConfirmDialog';
import { InputDialog, type InputDialogRef } from '~/components/dialogs/InputDialog';
import { PlainConfirmDialog } from '~/components/dialogs/PlainConfirmDialog';
import { SimpleConfirmDialog } from '~/components/dialogs/SimpleConfirmDialog';
import { Toast } from '~/utils/feedback';
import { Demo, DemoButton, DemoPage } from './Demo';

const long = '该材料已被 3 张采购单、2 张收料单引用，删除后相关单据中的数量与金额将重新计算，且无法恢复。'.repeat(12);

export default function Dialogs() {
  const [open, setOpen] = useState('');
  const input = useRef<InputDialogRef>(null);
  const close = () => setOpen('');
  const answer = (text: string) => () => {
    close();
    Toast.show(text);
  };
  const handlers = { onClose: close, onLeftClick: close, onRightClick: answer('已确认') };

  return (
    <DemoPage>
      <Demo title="ConfirmDialog">
        <DemoButton text="删除单据" onPress={() => setOpen('delete')} />
        <DemoButton text="带勾选框" onPress={() => setOpen('check')} />
        <DemoButton text="一个按钮" onPress={() => setOpen('only')} />
        <DemoButton text="很长的内容" onPress={() => setOpen('long')} />
      </Demo>
      <Demo title="PlainConfirmDialog">
        <DemoButton text="全部标记已读" onPress={() => setOpen('plain')} />
      </Demo>
      <Demo title="SimpleConfirmDialog">
        <DemoButton text="取消采购" onPress={() => setOpen('simple')} />
      </Demo>
      <Demo title="InputDialog">
        <DemoButton
          text="填写驳回原因"
          onPress={() =>
            input.current?.show().then(
              (text) => Toast.show(`已驳回：${text}`),
              () => Toast.show('已取消'),
            )
          }
        />
      </Demo>
      <Demo title="CancelConfirmBar">
        <CancelConfirmBar leftText="重新整改" rightText="关闭" onLeft={() => Toast.show('重新整改')} />
      </Demo>

      <ConfirmDialog
        {...handlers}
        visible={open === 'delete'}
        title="确认删除？"
        content="是否将此单据删除？删除后不可恢复"
        rightText="删除"
      />
      <ConfirmDialog
        {...handlers}
        visible={open === 'check'}
        title="确定整改通过吗？"
        checkContent="记住本次操作，本月内不再询问"
        onRightClick={(ticked) => answer(ticked ? '本月不再询问' : '下次还会询问')()}
      />
      <ConfirmDialog
        {...handlers}
        visible={open === 'only'}
        content="每篇日志仅可修改 1 次"
        onlyText="我知道了"
        onOnlyClick={close}
      />
      <ConfirmDialog {...handlers} visible={open === 'long'} content={long} checkBackgroundAway={false} />
      <PlainConfirmDialog
        {...handlers}
        visible={open === 'plain'}
        title="全部标记已读"
        content="将所有未读消息全部标记已读状态"
        rightText="确定"
      />
      <SimpleConfirmDialog
        {...handlers}
        visible={open === 'simple'}
        content={'确定取消采购？\n'}
        rightText="删除"
        rightTextStyle={{ color: '#E80000' }}
      />
      <InputDialog ref={input} title="驳回原因" defaultValue="材料数量与合同不符" maxLength={200} />
    </DemoPage>
  );
}
